/*
 * Chooses between two cards by the `seasonalColor` in the store: the member's result, or a
 * promotion when there is none. Both begin with the same heading and an optional store line. The
 * result adds the season's name, its animation and, if there are any, preview products, and its
 * button opens the full result page. The promotion's button shows the details of the service
 * instead.
 */
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { shownLanguage } from '@/config/language/shown-language';
import { NavigationService } from '@/navigation/navigation-service';
import type { SeasonalColor } from '@/records/beauty-profile';
import type { ProductWsDTO } from '@/records/product';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { SeasonAnimation } from '../animations/SeasonAnimation';
import { ProfileCard } from '../cards/ProfileCard';
import { CataloguePicture } from '../page/CataloguePicture';
import { say } from '../page/catalogue';
import { BeautyProfileService } from '../service/beauty-profile-service';
import { fourSeasons } from './four-seasons';
import { showHueroomDetails } from './hueroom-page';
import { PreviewProductBP } from './PreviewProductBP';

/**
 * An empty `store` drops the icon together with the text. The result allows one line, for a name
 * that has already been shortened, and the promotion allows three for its catalogue text.
 */
const Head = ({ store, storeLines }: { store: string; storeLines: number }) => (
  <View>
    <CustomText role="heading" variant="title">
      {say('BP.HUEROOM_TITLE')}
    </CustomText>
    {!!store && (
      <View style={styles.line}>
        <AppImage source={Images.glowscan_beautyProfil_hueroom_icon_store()} style={styles.storeIcon} />
        <CustomText variant="caption" color="textSecondary" numberOfLines={storeLines} style={styles.shrinks}>
          {store}
        </CustomText>
      </View>
    )}
  </View>
);

/** In English the first word has a line of its own. */
function SeasonTitle({ season }: { season: string | undefined }) {
  // Put in capitals before it is split, so the label for screen readers and the visible words are
  // the same text.
  const title = say(`BP.HUEROOM_YOUR_SEASONAL_${season}`).toLocaleUpperCase();
  // 'WARM SPRING' gives WARM on the first line and SPRING beside the icon. A single word leaves
  // `second` undefined, and other languages leave both undefined, so the whole title then stands
  // on the icon's line. An unknown language counts as English.
  const [first, second] = (shownLanguage()?.plain ?? 'en') === 'en' ? title.split(' ') : [];
  // `accessible` makes one element of the parts, so a screen reader speaks the full title once and
  // not two separate words.
  return (
    <View accessible role="heading" aria-label={title}>
      {!!second && <CustomText variant="headline">{first}</CustomText>}
      <View style={styles.line}>
        <CustomText variant="headline" style={styles.shrinks}>
          {second || title}
        </CustomText>
        <CataloguePicture code={`BP.HUEROOM_YOUR_SEASONAL_IMAGE_${season}`} style={styles.seasonIcon} />
      </View>
    </View>
  );
}

function Result({ seasonalColor, previewProducts }: { seasonalColor: SeasonalColor; previewProducts: ProductWsDTO[] }) {
  // Both may be missing from the record: `storeName` then becomes an empty text, which hides the
  // store line.
  const { seasonalResult, storeName } = seasonalColor;
  function showAll() {
    FaEventLog.sendFAEventLog(FaEventName.BP_SEASONAL, { eventLabel: 'BeautyProfile_revisit' });
    // The whole record goes along as a parameter. Its presence tells the result page that it was
    // opened with a known season, so following its popup leads back here.
    NavigationService.push('GlowscanBeautyProfileHueroomPage', { seasonalColor, isFromBP: true });
  }
  // The animation comes first and is absolute, so it lies behind the words and takes no room. With
  // preview products the text invites the member to explore them; without any it describes the
  // season. The explicit `> 0` matters, because a bare length of 0 would be rendered as a number
  // outside a text element, which React Native does not allow.
  return (
    <ProfileCard>
      <View aria-hidden style={styles.animation}>
        <SeasonAnimation seasonalResult={seasonalResult} />
      </View>
      <Head store={BeautyProfileService.truncateStoreNameIfTooLong(storeName ?? '')} storeLines={1} />
      <View>
        <CustomText variant="body" color="textSecondary">
          {say('BP.HUEROOM_YOUR_DEFINITELY')}
        </CustomText>
        <SeasonTitle season={seasonalResult} />
      </View>
      <CustomText variant="body" color="textSecondary">
        {say(previewProducts.length ? 'BP.HUEROOM_EXPLORE_YOUR_INTERESTS' : `BP.HUEROOM_DESC_${seasonalResult}`)}
      </CustomText>
      {previewProducts.length > 0 && <PreviewProductBP previewProducts={previewProducts} />}
      <Button label={say('BP.HUEROOM_SHOW_ALL')} onPress={showAll} />
    </ProfileCard>
  );
}

/**
 * The texts do not depend on a season, as there is none yet. If the catalogue has no text for the
 * stores, `Head` leaves that line out.
 */
const Promotion = () => (
  <ProfileCard>
    <View style={styles.promotion}>
      <View style={styles.words}>
        <Head store={say('BP.HUEROOM_AVAILABLE_STORE_NEVER_DO')} storeLines={3} />
        <CustomText variant="body" color="textSecondary">
          {say('BP.HUEROOM_DESC_NEVER_DO')}
        </CustomText>
      </View>
      <AppImage source={fourSeasons} style={styles.seasons} />
    </View>
    <Button label={say('BP.HUEROOM_MORE_DETAIL_NEVER_DO')} onPress={showHueroomDetails} />
  </ProfileCard>
);

/** The member's season, or the invitation to have it found in a store. */
export function HueroomSection({ previewProducts }: { previewProducts: ProductWsDTO[] }) {
  // Selecting from the store turns the promotion into the result as soon as a season is set there.
  const seasonalColor = useAppSelector(({ glowscan }) => glowscan.seasonalColor);
  // `previewProducts` matter only with a season; the promotion does not show them.
  return seasonalColor ? <Result seasonalColor={seasonalColor} previewProducts={previewProducts} /> : <Promotion />;
}

/**
 * `shrinks` is needed because text in a React Native row does not shrink by default, and a long
 * name would run past the card's edge. `pointerEvents: 'none'` lets touches pass through the
 * animation, which covers almost half of the card's width.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinks: { flexShrink: 1 },
  storeIcon: { width: 14, height: 14 },
  seasonIcon: { width: 28, height: 28 },
  animation: { position: 'absolute', top: 0, right: 0, width: '48%', height: 170, pointerEvents: 'none' },
  promotion: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  words: { flex: 1, gap: Spacing.smaller },
  seasons: { width: 104, height: 104 },
});
