import { StyleSheet, View } from 'react-native';
import type { ProductWsDTO } from '@/records/product';
import { Rating } from '@/ui/inputs/Rating';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Typography } from '@/ui/tokens/design-tokens';
import { ProductTile } from '../parts/ProductTile';

const list = { listId: 'Innovation', listName: 'BeautyProfile_Personalized' };
const toInteger = (value: unknown) => Number.parseInt(String(value), 10);

export function ProductColorOfYear({ product, productIndex }: { product: ProductWsDTO; productIndex: number }) {
  const reviews = [product.productNumberOfReview, product.numberOfReviews].map(toInteger).find(Number.isFinite) ?? 0;
  return (
    <ProductTile product={product} index={productIndex} list={list}>
      <View style={styles.rating}>
        <Rating number={Math.floor(Number(product.averageRating)) || 0} />
        <CustomText isTiny color="textMuted" style={styles.reviews}>
          {`(${reviews})`}
        </CustomText>
      </View>
    </ProductTile>
  );
}

const styles = StyleSheet.create({
  rating: { marginTop: 'auto', flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  reviews: { fontSize: Typography.zeplin.font10 },
});
