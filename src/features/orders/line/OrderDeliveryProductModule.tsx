import { StyleSheet, View } from 'react-native';
import { asList } from '@/basics/as-list';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { LinePromotions } from '@/features/bag';
import { BatchDeliverView } from '@/features/product-lists';
import { NavigationService } from '@/navigation/navigation-service';
import type { OrderedEntryWsDTO, OrderRecord } from '@/records/order';
import type { ProductWsDTO } from '@/records/product';
import { freeLabel, shownAmount } from '@/rules/bag/amounts';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { ReturnControl } from './ReturnControl';

interface Props {
  item: OrderedEntryWsDTO;
  /** Set if a shipment contains only some of the line's units. */
  quantity?: number;
  orderDetailsData?: OrderRecord;
  /** For pages on which lines are selected: without information about returns. */
  isReorder?: boolean;
}

/** An ordered product, with its price at that time. It opens the product's page. */
export function OrderDeliveryProductModule({
  item,
  quantity = item.quantity,
  orderDetailsData: order,
  isReorder,
}: Props) {
  const { product } = item;
  const price = item.basePriceWithDiscount ?? item.basePrice;
  const isOffline = BuConfigFlags.isEnableOfflineProduct() && product?.ovraIsOfflineProduct;
  const productCode = !order?.eprescriptionCode && !isOffline && product?.code;
  const variantCode = product?.defaultVariantCode ?? product?.code;
  const batches = asList(order?.deliveryBatchMapping);
  const brand = ProductUtils.getPDPBrandName(product);
  const variant = ProductUtils.getVariantName(product);
  const content = (
    <>
      <AppImage
        source={{ uri: ProductUtils.getPDPProductCoverImage(product) }}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={styles.texts}>
        {ProductUtils.getIsPreOrder(item as ProductWsDTO) && (
          <Tag tone="warning" text={I18n.translate('orderHistory_detail_label_preorder')} style={styles.tag} />
        )}
        {!!brand && (
          <CustomText variant="bodyStrong" numberOfLines={1}>
            {brand}
          </CustomText>
        )}
        <CustomText variant="body" numberOfLines={2}>
          {ProductUtils.getPDPProductName(product)}
        </CustomText>
        {!!variant && (
          <CustomText variant="caption" color="textMuted">
            {variant}
          </CustomText>
        )}
        <View style={styles.amounts}>
          <CustomText variant="captionStrong">{price?.value === 0 ? freeLabel() : shownAmount(price)}</CustomText>
          {quantity !== undefined && (
            <CustomText variant="caption" color="textSecondary">
              {item.quantity === 0
                ? I18n.translate('orderHistory_status_label_cancelled')
                : I18n.translate('orderHistory_detail_label_quantity') + quantity}
            </CustomText>
          )}
        </View>
      </View>
    </>
  );
  return (
    <View style={styles.line} testID="order-line">
      {productCode ? (
        <CustomTouchableOpacity
          role="link"
          onPress={() => NavigationService.navigate('ProductDetailPage', { productCode, variantCode })}
          style={styles.row}
        >
          {content}
        </CustomTouchableOpacity>
      ) : (
        <View style={styles.row}>{content}</View>
      )}
      <LinePromotions canExpand texts={asList(item.appliedPromotions).flatMap(({ message }) => message || [])} />
      {batches.length > 1 && (
        <BatchDeliverView entry={item} shipment={batches.find(({ key }) => key === item.deliveryBatchType)?.value} />
      )}
      {order && !isReorder && <ReturnControl order={order} line={item} />}
    </View>
  );
}

const PICTURE = Theme.zeplinSize(72);
const styles = StyleSheet.create({
  line: { gap: Spacing.smaller },
  row: { flexDirection: 'row', gap: Spacing.small },
  picture: { width: PICTURE, height: PICTURE, borderRadius: Spacing.rounded.tiny, backgroundColor: Palette.page },
  texts: { flex: 1, gap: 2 },
  tag: { alignSelf: 'flex-start' },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: Spacing.smaller },
});
