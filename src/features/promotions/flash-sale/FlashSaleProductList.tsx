import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { type FlashSaleTileData, Product } from '@/features/product-lists';
import type { FlashSaleSession } from '@/store/flash-sale/slice';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { LoadedList } from '../LoadedList';
import { searchCodes } from '../search-codes';

interface Props {
  flashSaleData: FlashSaleTileData & { promotion: FlashSaleSession };
}

/**
 * The products of one sale, each with its remaining stock, or with a reminder until the sale begins. After its end they
 * can still be bought as usual.
 */
export function FlashSaleProductList({ flashSaleData }: Props) {
  const { promotion, layoutType } = flashSaleData;
  const isOver = layoutType === 'ENDED';
  const load = useLoad(() => searchCodes(promotion.products), `${promotion.startDate} ${promotion.products}`);
  return (
    <View testID="flash-sale-products" style={styles.list}>
      {isOver && (
        <CustomText role="status" variant="bodyStrong" color="textSecondary" style={styles.ended}>
          {I18n.translate('flashsale_count_down')}
        </CustomText>
      )}
      <LoadedList load={load} empty={{ text: I18n.translate('flashsale_no_products') }}>
        {(products) =>
          products.map((product, index) => (
            <Product
              key={product.code}
              productData={product}
              index={index}
              isRowMode
              isFlashSales={!isOver}
              flashSaleData={isOver ? undefined : flashSaleData}
            />
          ))
        }
      </LoadedList>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: Spacing.small, paddingBottom: Spacing.largest, gap: Spacing.smaller },
  ended: { padding: Spacing.smaller, textAlign: 'center' },
});
