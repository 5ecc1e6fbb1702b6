import { StyleSheet, View } from 'react-native';
import type { ProductWsDTO } from '@/records/product';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { ProductPrice } from '../cards/parts/ProductPrice';
import { productPicture } from '../cards/parts/product-link';

interface Props {
  title: string;
  /** How to do the step. */
  advice: string;
  /** Without one the card is a row with advice only. */
  product: ProductWsDTO | undefined;
  onPress: (product: ProductWsDTO) => void;
}

/** One step of the routine. */
export function StepCard({ title, advice, product, onPress }: Props) {
  const words = (
    <View>
      <CustomText variant="heading" color="accent">
        {title}
      </CustomText>
      <CustomText variant="body" color="textSecondary">
        {advice}
      </CustomText>
    </View>
  );
  if (!product) return <View style={styles.card}>{words}</View>;
  return (
    <CustomTouchableOpacity role="link" onPress={() => onPress(product)} style={[styles.card, styles.withProduct]}>
      <AppImage source={productPicture(product)} resizeMode="contain" style={styles.picture} />
      {words}
      <View style={styles.product}>
        <CustomText variant="bodyStrong" numberOfLines={2}>
          {product.name}
        </CustomText>
        <ProductPrice product={product} showsFormer={false} />
      </View>
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: Spacing.base,
    gap: Spacing.small,
    borderRadius: Spacing.rounded.base,
    backgroundColor: Palette.surface,
  },
  // The next card is always partly visible.
  withProduct: { width: Math.min(342, Theme.deviceWidth - 56) },
  picture: { height: 200, borderRadius: Spacing.base },
  product: { marginTop: 'auto', paddingTop: Spacing.small, borderTopWidth: 1, borderTopColor: Palette.divider },
});
