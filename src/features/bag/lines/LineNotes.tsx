import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { OrderEntryWsDTO } from '@/records/cart';
import type { ProductWsDTO } from '@/records/product';
import { getEntryMissedPromotion } from '@/rules/bag/entry-prices';
import { ProductUtils } from '@/rules/product/product-utils';
import { useAppSelector } from '@/store/use-app-selector';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { awaitsLineMethods } from '../loading/awaited-methods';
import { subscriptionTexts } from './line-rules';

/** When the product arrives: by subscription, or after its release. */
export function LineSchedule({ item, preOrderDate }: { item: OrderEntryWsDTO; preOrderDate: string }) {
  // The bag in front has no date for saved lines and for those of the other bag.
  const date = preOrderDate || ProductUtils.getPreOrderDeliveryDate(item.product);
  const isPreOrder = date && ProductUtils.getIsPreOrder(item as ProductWsDTO);
  const preOrder = isPreOrder
    ? [I18n.translate('mybag_label_preOrder', { R1: ProductUtils.preOrderDateText(date) })]
    : [];
  return [...subscriptionTexts(item), ...preOrder].map((text) => (
    <CustomText key={text} variant="caption" color="accent">
      {text}
    </CustomText>
  ));
}

/** The ways in which the product can be delivered. */
export function LineDeliveryMethods({ product, market }: { product?: ProductWsDTO; market: string }) {
  // Every reload brings the market's list again, mostly unchanged.
  const options = useAppSelector(
    (state) => state.pdp.paymentDeliveryList,
    (before, after) => before === after || JSON.stringify(before) === JSON.stringify(after),
  );
  const methods = ProductUtils.getProductDeliveryMethod(product, options, market);
  const icons = new Map(methods.flatMap(({ image, title }) => (image ? [[image, title]] : [])));
  const isAwaited = useAppSelector(awaitsLineMethods);
  if (icons.size === 0) return isAwaited && <View style={styles.method} />;
  return (
    <View style={styles.row}>
      {[...icons].map(([uri, name]) => (
        <AppImage key={uri} source={{ uri }} aria-label={name} resizeMode="contain" style={styles.method} />
      ))}
    </View>
  );
}

const Warning = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <AppImage source={Images.icon_pending_warning()} tintColor={Palette.error} style={styles.icon} />
    <CustomText variant="caption" color="error" style={styles.rest}>
      {text}
    </CustomText>
  </View>
);

/** Hints for the shopper: too few units, too few stamps, an offer within reach. */
export function LineWarnings({ item, available }: { item: OrderEntryWsDTO; available?: number | string }) {
  const lacksStamps = BuConfigFlags.isEstampEnable() && item.stampStatus === 'PARTIALLY_VALID';
  const [missedOffer] = getEntryMissedPromotion(item);
  return (
    <>
      {!!available && <Warning text={I18n.translate('mybag_line_onlyLeft', { count: available })} />}
      {!!lacksStamps && <Warning text={I18n.translate('mybag_estamp_insufficient_number')} />}
      {!!missedOffer && (
        <View style={[styles.row, styles.missed]}>
          <CustomText variant="captionStrong" color="warning">
            {I18n.translate('mybag_label_missedOffer')}
          </CustomText>
          <CustomText variant="caption" numberOfLines={1} style={styles.rest}>
            {missedOffer}
          </CustomText>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  rest: { flex: 1 },
  method: { width: 18, height: 18 },
  icon: { width: 16, height: 16 },
  missed: {
    paddingVertical: Spacing.smallest,
    paddingHorizontal: Spacing.smaller,
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Palette.warningTint,
  },
});
