import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import { getCurrentDeliveryMode, isMacauCCE } from '@/rules/bag/delivery-class';
import { type DeliverySectionType, getProductListByDelivery } from '@/rules/bag/delivery-groups';
import { getBoughtName } from '@/rules/product/codes';
import { getPDPProductCoverImage } from '@/rules/product/images';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { ViewAllLink } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { RowProps } from '../page/types';

function sectionTitle(type: DeliverySectionType, cart: CartWsDTO, supplierName?: string): string {
  const t = I18n.translate;
  if (type === 'TYPE_SUPPLIER_DIRECT_DELIVERY') {
    return supplierName || t('checkout_main_sectionTitle_supplierDirectDelivery');
  }
  if (type === 'TYPE_VIRTUAL_PRODUCT_DELIVERY') return t('checkout_main_sectionTitle_redeemBySupplier');
  if (isMacauCCE(cart)) return t('checkout_main_sectionTitle_macauCCE');
  const isPickup = getCurrentDeliveryMode(cart) === 'CC';
  return t(isPickup ? 'checkout_main_sectionTitle_cc' : 'checkout_main_sectionTitle_tolvaryDelivery');
}

const THUMBNAILS = 4;

interface ProductProps {
  item: OrderEntryWsDTO;
  /** The same line if it is sold out, or short of stock: then with what is left. */
  short?: OrderEntryWsDTO;
}

function CheckoutProductModule({ item: { product, quantity }, short }: ProductProps) {
  const uri = getPDPProductCoverImage(product);
  return (
    <View testID="checkout-product" style={styles.product}>
      <AppImage
        source={uri ? { uri } : Images.icon_default_square()}
        aria-label={getBoughtName(product)}
        style={styles.picture}
      />
      <CustomText variant="caption" color="textSecondary">{`x ${quantity ?? 0}`}</CustomText>
      {short && (
        <CustomText variant="captionStrong" color="error" style={styles.short}>
          {short.availableAmount
            ? I18n.translate('productTile_progress_left', { R1: short.availableAmount })
            : I18n.translate('pdp_label_oos')}
        </CustomText>
      )}
    </View>
  );
}

/** The products that one party delivers: the first few, and a link to all of them. */
function CheckoutProductList({ type, page, supplierName }: RowProps & { type: DeliverySectionType }) {
  const { cart, shortLines } = page;
  const entries = getProductListByDelivery({ type, cartResponse: cart, supplierName });
  if (entries.length === 0) return null;

  const shortLineOf = (entry: OrderEntryWsDTO) =>
    shortLines.find(({ entryNumber }) => entryNumber === entry.entryNumber);
  // What stops the order is in sight.
  const shown = [...entries.filter(shortLineOf), ...entries.filter((entry) => !shortLineOf(entry))];
  const title = sectionTitle(type, cart, supplierName);
  const viewAll = () => {
    if (cart.eprescriptionCode) Dialogs.showLocal('vaz2uz_cart_no_edit');
    else NavigationService.navigate('CheckoutInformation', { type, supplierName, disablePDP: true });
  };
  return (
    <Card>
      <View style={styles.heading}>
        <View style={styles.title}>
          <CustomText role="heading" variant="heading" style={styles.shrinks}>
            {title}
          </CustomText>
          {type === 'TYPE_SUPPLIER_DIRECT_DELIVERY' && (
            <AppImage source={Images.icon_notice_yellow()} style={styles.icon} />
          )}
        </View>
        <ViewAllLink
          of={title}
          text={`${I18n.translate('checkout_main_button_viewAll')} (${entries.length})`}
          onPress={viewAll}
        />
      </View>
      <View style={styles.products}>
        {shown.slice(0, THUMBNAILS).map((entry) => (
          <CheckoutProductModule
            key={`${entry.entryNumber} ${entry.product?.code}`}
            item={entry}
            short={shortLineOf(entry) ?? (entry.isOutOfStockFreeGift ? entry : undefined)}
          />
        ))}
      </View>
    </Card>
  );
}

export const OwnProducts = (props: RowProps) => <CheckoutProductList {...props} type="TYPE_TOLVARY_DELIVERY" />;
export const SupplierProducts = (props: RowProps) => (
  <CheckoutProductList {...props} type="TYPE_SUPPLIER_DIRECT_DELIVERY" />
);
export const VirtualProducts = (props: RowProps) => (
  <CheckoutProductList {...props} type="TYPE_VIRTUAL_PRODUCT_DELIVERY" />
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  shrinks: { flexShrink: 1 },
  icon: { width: 16, height: 16 },
  products: { flexDirection: 'row', marginHorizontal: -Spacing.smallest },
  product: {
    width: `${100 / THUMBNAILS}%`,
    paddingHorizontal: Spacing.smallest,
    alignItems: 'center',
    gap: Spacing.smallest,
  },
  short: { textAlign: 'center' },
  picture: { width: '100%', aspectRatio: 1, borderRadius: Spacing.rounded.small },
});
