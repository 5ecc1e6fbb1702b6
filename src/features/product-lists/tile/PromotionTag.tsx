import { StyleSheet, View } from 'react-native';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomText } from '@/ui/CustomText';
import { Colors, Theme, Typography } from '@/ui/design-tokens';
import type { TileProduct } from '../types';

interface Props {
  product?: TileProduct | null;
  isOut: boolean;
  isRedemptionOffer?: boolean;
  isSmall?: boolean;
  /** Stands beside no other tile. */
  isRow?: boolean;
}

/** The product's offer. Without one its place stays free, so that tiles side by side stay level. */
export function PromotionTag({ product, isOut, isRedemptionOffer, isSmall, isRow }: Props) {
  const text = ProductUtils.getPromotionTitle(product, isOut, isRedemptionOffer);
  if (!text && isRow) return null;
  if (!text) return <View style={isSmall ? styles.smallSpace : styles.space} />;
  const backgroundColor = isOut ? '#f1f1f1' : isRedemptionOffer ? 'red' : Colors.strongPink;
  return (
    <View style={[styles.tag, isSmall && styles.smallTag, isRedemptionOffer && styles.free, { backgroundColor }]}>
      <CustomText
        numberOfLines={isRedemptionOffer ? undefined : 1}
        style={[styles.text, isSmall && styles.smallText, isOut && styles.outText]}
      >
        {text}
      </CustomText>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  space: { height: zeplinSize(20), marginTop: zeplinSize(5) },
  smallSpace: { height: 12, marginTop: 11 },
  tag: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    height: zeplinSize(20),
    marginTop: zeplinSize(5),
    paddingHorizontal: zeplinSize(7),
    justifyContent: 'center',
    borderRadius: zeplinSize(4),
  },
  smallTag: { height: 12, marginTop: 11, paddingHorizontal: 4 },
  free: { height: undefined, paddingVertical: zeplinSize(3) },
  text: { fontSize: Typography.zeplin.font10, fontFamily: Typography.fontFamily.medium, color: Colors.white },
  smallText: { fontSize: Typography.zeplin.font8 },
  outText: { color: Colors.brownishGrey },
});
