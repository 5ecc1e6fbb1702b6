import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ProductWsDTO } from '@/records/product';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { TextStyles } from '@/ui/tokens/text-styles';
import { ProductPrice } from './ProductPrice';
import { openProduct, type ProductListName, productPicture } from './product-link';

interface Props {
  product: ProductWsDTO;
  index: number;
  list: ProductListName;
  /** Replaces the product's own. */
  name?: string;
  /** Shown under the price. */
  children?: ReactNode;
}

/** On a small phone too, the longest usual offer ("Mua 3 tính tiền 2") shows whole. */
export const TILE_WIDTH = Theme.zeplinSize(140);

/** A product in a strip of the beauty profile. */
export function ProductTile({ product, index, list, name = product.name, children }: Props) {
  const offer = product.promotionFirstTag;
  return (
    <CustomTouchableOpacity
      role="link"
      activeOpacity={1}
      onPress={() => openProduct(product, index, list)}
      style={styles.tile}
    >
      <AppImage source={productPicture(product)} resizeMode="cover" style={styles.picture} />
      {/* Without an offer the line keeps its height, so that the names stay aligned. */}
      <CustomText variant="tag" color="price" numberOfLines={1} style={[styles.offer, !!offer && styles.tinted]}>
        {offer}
      </CustomText>
      <CustomText variant="caption" numberOfLines={2} style={styles.name}>
        {name}
      </CustomText>
      <ProductPrice product={product} showsFormer={BuConfigFlags.isShowPDPMarkDownDiscountPrice()} />
      {children}
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: TILE_WIDTH,
    padding: Spacing.smaller,
    gap: 2,
    borderWidth: 1,
    borderColor: Palette.divider,
    borderRadius: Spacing.base,
    backgroundColor: Palette.surface,
  },
  picture: { width: '100%', aspectRatio: 1, borderRadius: Spacing.rounded.smaller },
  offer: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    height: TextStyles.tag.lineHeight,
    paddingHorizontal: Spacing.smallest,
    overflow: 'hidden',
    borderRadius: Spacing.smallest,
  },
  tinted: { backgroundColor: Palette.priceTint },
  name: { height: 2 * (TextStyles.caption.lineHeight ?? 0) },
});
