import { StyleSheet, View } from 'react-native';
import type { ProductWsDTO } from '@/records/product';
import { getPDPProductCoverImage } from '@/rules/product/images';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { BeautyImages } from '@/ui/pictures/beauty';
import { Images } from '@/ui/pictures/images';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

/** A product's cover, or its placeholder. */
export function checkProductImageSource(
  defaultVariantCode: string | undefined,
  product: ProductWsDTO | undefined,
): ImageSource | undefined {
  if (!product) return undefined;
  const uri = getPDPProductCoverImage(product);
  if (uri) return { uri };
  return defaultVariantCode ? Images.icon_default_square() : BeautyImages.glowscan_beautyProfile_ff_default();
}

/** The pictures of up to three products for the member's season. */
export const PreviewProductBP = ({ previewProducts }: { previewProducts: ProductWsDTO[] }) => (
  <View style={styles.strip}>
    {previewProducts.map((product) => (
      <View key={product.code} style={styles.box}>
        <AppImage
          source={checkProductImageSource(product.defaultVariantCode, product)}
          aria-label={product.name}
          resizeMode="contain"
          style={styles.picture}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: Spacing.smaller },
  box: {
    flex: 1,
    padding: Spacing.smallest,
    overflow: 'hidden',
    borderWidth: Spacing.hairline,
    borderColor: Palette.divider,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  picture: { width: '100%', height: 83 },
});
