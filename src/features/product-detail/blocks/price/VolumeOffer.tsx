import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { MultiBuyRecord } from '@/records/product';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { FormerPrice, LargePrice } from './Prices';
import { type TierTexts, tierPrice, tierTexts } from './price-rules';

function UnitPrice({ offer, tier, isNewLayout }: { offer: MultiBuyRecord; tier: number; isNewLayout: boolean }) {
  const { average, discount, base, saving } = tierPrice(offer, tier);
  // It would only repeat the selling price.
  if (discount === undefined) return null;
  const showsSaving = !isNewLayout && BuConfigFlags.isShowPDPMarkDownDiscount();
  return (
    <View testID="pdp-unit-price" aria-live="polite" style={styles.unitPrice}>
      {isNewLayout ? (
        <CustomText variant="caption" color="textSecondary">
          {I18n.translate('pdp_volume_offer_label_eachItem')}
        </CustomText>
      ) : (
        <AppImage source={Images.icon_pdp_discount_arrow()} resizeMode="contain" style={styles.arrow} />
      )}
      <LargePrice variant="title" text={average} isReduced />
      <CustomText variant="captionStrong" color="price">
        {discount}
      </CustomText>
      <FormerPrice text={base} />
      {showsSaving && (
        <CustomText variant="caption" color="textSecondary">
          {saving}
        </CustomText>
      )}
    </View>
  );
}

const Tier = ({ title, total, notes, isChosen, onPress }: TierTexts & { isChosen: boolean; onPress: () => void }) => (
  <CustomTouchableOpacity
    role="radio"
    aria-checked={isChosen}
    aria-label={[title, total, ...notes].join(', ')}
    onPress={onPress}
    style={[styles.tier, isChosen && styles.chosen]}
  >
    <CustomText variant={isChosen ? 'captionStrong' : 'caption'} color={isChosen ? 'text' : 'textSecondary'}>
      {title}
    </CustomText>
    <CustomText variant="bodyStrong">{total}</CustomText>
    {notes.map((note) => (
      <CustomText key={note} variant="tag" color="price">
        {note}
      </CustomText>
    ))}
  </CustomTouchableOpacity>
);

interface Props {
  offer: MultiBuyRecord;
  onPressItem: (quantity: number) => void;
}

/** The tiers of a multi-buy offer, and the unit price of the selected one. */
export function VolumeOffer({ offer, onPressItem }: Props) {
  const [pressed, setPressed] = useState(0);
  const tiers = offer.ovraMultiBuyPromotionList ?? [];
  if (tiers.length === 0) return null;
  // The offer is reloaded whenever the shopper returns, and may have fewer tiers then.
  const chosen = pressed < tiers.length ? pressed : 0;
  const isNewLayout = Boolean(BuConfigFlags.isEnableVolumeOfferNewLayout());
  return (
    <View style={styles.offer}>
      <SideScroll
        role="radiogroup"
        aria-label={I18n.translate('pdp_volume_offer_title')}
        style={styles.strip}
        contentContainerStyle={styles.tiers}
      >
        {tiers.map(({ quantity }, at) => (
          <Tier
            // biome-ignore lint/suspicious/noArrayIndexKey: a tier is identified by its position
            key={at}
            {...tierTexts(offer, at, isNewLayout)}
            isChosen={at === chosen}
            onPress={() => {
              setPressed(at);
              if (quantity) onPressItem(quantity);
            }}
          />
        ))}
      </SideScroll>
      <UnitPrice offer={offer} tier={chosen} isNewLayout={isNewLayout} />
    </View>
  );
}

const styles = StyleSheet.create({
  offer: { gap: Spacing.smaller },
  strip: { marginHorizontal: -Spacing.base },
  tiers: { flexGrow: 1, gap: Spacing.smaller, paddingHorizontal: Spacing.base },
  tier: {
    flexGrow: 1,
    minWidth: 88,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacing.smaller,
    borderWidth: 1,
    borderColor: Palette.border,
    borderRadius: Spacing.rounded.tiny,
  },
  chosen: { borderColor: Palette.accent, backgroundColor: Palette.accentTint },
  unitPrice: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Spacing.smaller },
  arrow: { alignSelf: 'center', width: 16, height: 16 },
});
