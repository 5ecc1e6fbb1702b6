import { StyleSheet, View } from 'react-native';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, TextStyles, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { TileProduct } from '../types';
import type { TileLayout } from './tile-layout';

interface Props {
  product?: TileProduct | null;
  form: TileLayout;
  isOut: boolean;
  isRedemptionOffer?: boolean;
}

/** The product's offer. Without one its space stays empty where tiles are side by side, so that names stay aligned. */
export function PromotionTag({ product, form, isOut, isRedemptionOffer }: Props) {
  const text = ProductUtils.getPromotionTitle(product, isOut, isRedemptionOffer);
  if (!text) return form === 'column' ? <View style={styles.tag} /> : null;
  const backgroundColor = isOut ? Colors.grey : isRedemptionOffer ? Colors.red : Colors.strongPink;
  return (
    <View style={[styles.tag, { backgroundColor }]}>
      <CustomText numberOfLines={isRedemptionOffer ? undefined : 1} style={[styles.text, isOut && styles.outText]}>
        {text}
      </CustomText>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: Math.max(zeplinSize(18), TextStyles.tag.lineHeight ?? 0),
    paddingHorizontal: zeplinSize(7),
    justifyContent: 'center',
    borderRadius: zeplinSize(4),
  },
  text: {
    fontSize: TextStyles.tag.fontSize,
    lineHeight: TextStyles.tag.lineHeight,
    fontFamily: Typography.fontFamily.medium,
    color: Colors.white,
  },
  outText: { color: Colors.brownishGrey },
});
