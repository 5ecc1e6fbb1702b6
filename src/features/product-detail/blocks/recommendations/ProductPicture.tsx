import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { openRecommended } from '@/flows/recommended-products';
import type { ProductWsDTO } from '@/records/product';
import type { RecommendInfo } from '@/records/product-page';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  product: ProductWsDTO;
  side: number;
}

export const fullNameOf = (product: ProductWsDTO): string =>
  `${ProductUtils.getPDPBrandName(product)} ${ProductUtils.getPDPProductName(product)}`.trim();

/** A product's cover, or a placeholder when it has none or fails to load. */
export function ProductPicture({ product, side }: Props) {
  const uri = ProductUtils.getPDPProductCoverImage(product);
  const [failed, setFailed] = useState<string>();
  return (
    <AppImage
      source={uri && uri !== failed ? { uri } : Images.icon_default_square()}
      resizeMode="contain"
      onError={() => setFailed(uri)}
      style={[styles.picture, { width: side, height: side }]}
    />
  );
}

/** A recommended product, shown by its picture only. */
export const PictureLink = ({ recommendInfo, ...props }: Props & { recommendInfo: RecommendInfo | undefined }) => (
  <CustomTouchableOpacity
    role="link"
    aria-label={fullNameOf(props.product)}
    onPress={() => openRecommended(props.product, recommendInfo)}
  >
    <ProductPicture {...props} />
  </CustomTouchableOpacity>
);

const styles = StyleSheet.create({ picture: { borderRadius: Spacing.rounded.tiny, backgroundColor: Palette.fill } });
