import { StyleSheet, View } from 'react-native';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { formerPriceLabel } from '@/ui/text/former-price';
import { ViewAllLink } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';

export const REDEMPTIONTYPE_FROMMYBAG = 'REDEMPTIONTYPE_FROMMYBAG';
const REDEMPTIONTYPE_FROMPDP = 'REDEMPTIONTYPE_FROMPDP';

const SHOWN = 3;

function RedemptionOffersProduct({ offer }: { offer: ProductWsDTO }) {
  const uri = ProductUtils.getPDPProductCoverImage(offer);
  const open = () =>
    NavigationService.push('ProductDetailPage', {
      productCode: offer.code,
      variantCode: ProductUtils.getProductVariantCode(offer),
    });
  const price = offer.baseOptions?.[0]?.selected?.priceData?.formattedValue;
  return (
    <View style={styles.cell}>
      <CustomTouchableOpacity role="link" onPress={open} style={styles.product}>
        <AppImage source={uri ? { uri } : Images.icon_default_square()} resizeMode="contain" style={styles.picture} />
        <CustomText variant="caption" numberOfLines={3}>
          {`${ProductUtils.getPDPBrandName(offer)} ${ProductUtils.getPDPProductName(offer)}`}
        </CustomText>
      </CustomTouchableOpacity>
      <CustomText {...formerPriceLabel(price)} variant="caption" color="price" style={styles.price}>
        {price}
      </CustomText>
    </View>
  );
}

interface Props {
  redemptionData?: ProductWsDTO[];
  from?: typeof REDEMPTIONTYPE_FROMMYBAG | typeof REDEMPTIONTYPE_FROMPDP;
}

/** The first few of the products that can be redeemed with a purchase, and a link to all of them. */
export function RedemptionOffersModule({ redemptionData = [], from }: Props) {
  if (redemptionData.length === 0) return null;
  const title = MessageCatalogue.getMessage('REDEMPTIONOFFERS_LABEL_TITLE');
  const openAll = () =>
    NavigationService.push('PdpRedemptionPage', {
      redemptionData,
      ...(from === REDEMPTIONTYPE_FROMMYBAG && { isFromCart: true }),
    });
  return (
    <Card title={`${title} [${redemptionData.length}]`} action={<ViewAllLink of={title} onPress={openAll} />}>
      <View style={styles.row}>
        {redemptionData.slice(0, SHOWN).map((offer) => (
          <RedemptionOffersProduct key={offer.code} offer={offer} />
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: -Spacing.smallest },
  cell: { width: `${100 / SHOWN}%`, paddingHorizontal: Spacing.smallest, justifyContent: 'space-between' },
  product: { gap: Spacing.smallest },
  picture: { width: '100%', aspectRatio: 1, borderRadius: 8 },
  price: { textDecorationLine: 'line-through' },
});
