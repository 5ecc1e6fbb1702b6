import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { useSaleClock } from '@/features/product-lists';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomText } from '@/ui/text/CustomText';
import { formerPriceLabel } from '@/ui/text/former-price';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

/** The price of the product, above its old price: that line keeps its height when it is empty. */
export function ProductPrice({ product }: { product: ProductWsDTO }) {
  useSaleClock(product.flashSalePrice);
  const before = BuConfigFlags.isShowPDPMarkDownDiscountPrice() ? ProductUtils.getPDPMarkDownPrice(product) : '';
  return (
    <View>
      <CustomText numberOfLines={1} style={[styles.price, before !== '' && styles.reduced]}>
        {ProductUtils.getPDPCurrentPrice(product)}
      </CustomText>
      <CustomText {...formerPriceLabel(before)} isTiny numberOfLines={1} style={styles.before}>
        {before}
      </CustomText>
    </View>
  );
}

const { font10, font14 } = Typography.zeplin;
const styles = StyleSheet.create({
  price: { fontSize: font14, fontFamily: Typography.fontFamily.medium, color: Colors.black },
  reduced: { color: Colors.strongPink },
  before: {
    minHeight: Theme.zeplinSize(14),
    fontSize: font10,
    color: Colors.warmGrey,
    textDecorationLine: 'line-through',
  },
});
