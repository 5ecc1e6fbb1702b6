/*
 * Lays out a product's picture beside its name, an optional detail and whatever the caller puts
 * beneath them. Each part has a substitute or is left out, so the line also renders without a
 * product.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';

/**
 * The filter avoids a leading space when the brand is missing. A product with a brand but no name
 * still gives 'NA'.
 */
const productTitle = (product: ProductWsDTO | undefined): string =>
  product?.name ? [product.masterBrand?.name, product.name].filter(Boolean).join(' ') : 'NA';

interface Props {
  product: ProductWsDTO | undefined;
  /** By default with its brand. */
  name?: string;
  /** A muted line under the name. */
  detail?: string;
  /**
   * Longer names are cut off after this many lines, 2 by default.
   */
  nameLines?: number;
  /** A placeholder for a product without a picture. */
  fallback?: ImageSource;
  /**
   * Placed in the text column, under the detail.
   */
  children?: ReactNode;
}

/** The product that a review is about. */
export function ProductLine({
  product,
  name = productTitle(product),
  detail,
  nameLines = 2,
  fallback,
  children,
}: Props) {
  const uri = ProductUtils.getPDPProductCoverImage(product);
  // An empty address counts as no picture; then the caller's placeholder goes before the general
  // one.
  const picture = uri ? { uri } : (fallback ?? Images.icon_default_square());
  return (
    <View style={styles.line}>
      <AppImage source={picture} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <CustomText variant="bodyStrong" numberOfLines={nameLines}>
          {name}
        </CustomText>
        {!!detail && (
          <CustomText variant="caption" color="textMuted">
            {detail}
          </CustomText>
        )}
        {children}
      </View>
    </View>
  );
}

/**
 * Used for both width and height, which keeps the picture square.
 */
const side = Theme.zeplinSize(60);
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  picture: { width: side, height: side, borderRadius: Spacing.rounded.tiny },
  texts: { flex: 1, gap: Spacing.smallest },
});
