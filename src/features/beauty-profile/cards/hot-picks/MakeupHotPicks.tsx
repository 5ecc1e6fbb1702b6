import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { makeUpRoute } from '@/features/try-on';
import { NavigationService } from '@/navigation/navigation-service';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { BeautyImages } from '@/ui/pictures/beauty';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonTiles } from '@/ui/states/Skeleton';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { ProfileCard } from '../ProfileCard';
import { Strip } from '../parts/Strip';
import { getItems, type HotPickItem } from './hot-picks';

const origin = { eventLabel: 'BeautyProfile' };
const NO_LOOK = -1;
const WIDTH = Theme.zeplinSize(112);

function openTryOn(clickIndex: number): void {
  NavigationService.push(makeUpRoute(), { clickIndex, fromBP: true, context: 'FromMakeupHotPicks' });
}

function viewAll(): void {
  FaEventLog.sendModifaceCustomEventLog('at_bp_hotpicks_viewall', origin);
  FaEventLog.sendFAEventLog(FaEventName.MODIFACE_AR_LANDING_HOTLOOKS, origin);
  openTryOn(NO_LOOK);
}

const addressOf = (thumbnail: string) =>
  /^https?:/.test(thumbnail) ? thumbnail : EnvConstants.TOLVARY_IMAGE() + thumbnail;

function ItemComponent({ item: { thumbnail, title, isBrowsed, hot }, index }: { item: HotPickItem; index: number }) {
  function open() {
    FaEventLog.sendModifaceCustomEventLog(FaEventName.MODIFACE_AR_LANDING_HOTLOOKS, origin);
    openTryOn(index);
  }
  return (
    <CustomTouchableOpacity role="link" onPress={open} style={styles.tile}>
      <View style={styles.frame}>
        {!!thumbnail && (
          <AppImage source={{ uri: addressOf(thumbnail) }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        )}
        {hot && (
          <View style={styles.badge}>
            <AppImage
              source={BeautyImages.glowscan_beautyProfile_make_up_icon()}
              aria-label={I18n.translate('profileCards_hotPick')}
              style={styles.icon}
            />
          </View>
        )}
        {isBrowsed && (
          <CustomText variant="tag" color="textOnDark" numberOfLines={1} style={styles.browsed}>
            {MessageCatalogue.getMessage('BP_MAKEUP_HOT_PICKS_BROWSED')}
          </CustomText>
        )}
      </View>
      <CustomText variant="captionStrong" numberOfLines={2} style={styles.title}>
        {title}
      </CustomText>
    </CustomTouchableOpacity>
  );
}

/** The try-on's ready-made looks. Where they cannot be loaded, the link to the try-on is still there. */
export function MakeupHotPicks({ crownCategories }: { crownCategories: string }) {
  const { getMessage } = MessageCatalogue;
  // The configuration may arrive after the card.
  const { status, data = [] } = useLoad(() => getItems(crownCategories), crownCategories);
  return (
    <ProfileCard testID="hot-picks-card" title={getMessage('BP_MAKE_UP_TITLE')}>
      {status === 'loading' && <SkeletonTiles isStrip count={3} width={WIDTH} />}
      {data.length > 0 && (
        <Strip>
          {data.map((item, index) => (
            <ItemComponent key={item.id} item={item} index={index} />
          ))}
        </Strip>
      )}
      <View style={styles.foot}>
        <CustomText variant="caption" color="textSecondary" style={styles.question}>
          {getMessage('BP_MAKE_UP_FOOTER_TEXT')}
        </CustomText>
        <Button kind="secondary" isSmall label={getMessage('BP_MAKE_UP_TRY_AGAIN')} onPress={viewAll} />
      </View>
    </ProfileCard>
  );
}

const styles = StyleSheet.create({
  tile: { width: WIDTH, gap: 6 },
  frame: { height: WIDTH * 1.25, overflow: 'hidden', borderRadius: Spacing.base, backgroundColor: Palette.priceTint },
  badge: { position: 'absolute', top: 6, right: 6, padding: 5, borderRadius: 12, backgroundColor: Palette.price },
  icon: { width: 8, height: 9 },
  browsed: {
    position: 'absolute',
    // Along the edge, where it does not cover the lips.
    left: 0,
    right: 0,
    bottom: 0,
    textAlign: 'center',
    backgroundColor: Palette.action,
  },
  title: { textAlign: 'center' },
  foot: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  question: { flex: 1 },
});
