import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/i18n';
import { ProductUtils } from '@/rules/product/product-utils';
import { AppImage } from '@/ui/AppImage';
import { CustomText } from '@/ui/CustomText';
import { Colors, Theme, Typography } from '@/ui/design-tokens';
import type { ProductProps } from '../types';
import { PromotionIcon } from './PromotionIcon';

interface Props {
  tile: ProductProps;
  isOut: boolean;
  /** Side of the square in points; without it the picture is as wide as the tile. */
  size?: number;
  /** Controls over the picture. */
  children?: ReactNode;
}

export function TilePicture({ tile, isOut, size, children }: Props) {
  const { productData, productImage, isAlgolia, isAds } = tile;
  const uri = productImage ?? ProductUtils.getPDPProductCoverImage(productData);
  return (
    <View style={[styles.box, size ? { width: size, height: size } : styles.wide]}>
      <AppImage source={{ uri }} resizeMode="contain" style={[styles.picture, isOut && styles.faded]} />
      <View style={styles.ground} />
      <PromotionIcon
        pdpData={productData}
        isFromPLP
        isAlgolia={isAlgolia}
        isShowLiveStream={false}
        hidePromotionIcon={size !== undefined}
      />
      {isOut && (
        <View style={styles.out}>
          <CustomText numberOfLines={1} style={styles.outText}>
            {I18n.translate('pdp_label_oos')}
          </CustomText>
        </View>
      )}
      {isAds && (
        <CustomText numberOfLines={1} style={styles.sponsored}>
          {I18n.translate('productTile_sponsored')}
        </CustomText>
      )}
      {children}
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: zeplinSize(12),
    backgroundColor: Colors.white,
  },
  // Packshots bring a white ground of their own: a veil over them gives all the same soft one.
  ground: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black02, pointerEvents: 'none' },
  wide: { width: '100%', aspectRatio: 1 },
  picture: { width: '100%', height: '100%' },
  faded: { opacity: 0.45 },
  out: {
    position: 'absolute',
    alignSelf: 'center',
    maxWidth: '90%',
    paddingHorizontal: zeplinSize(10),
    paddingVertical: zeplinSize(4),
    borderRadius: zeplinSize(12),
    backgroundColor: Colors.black70,
  },
  outText: { fontSize: Typography.zeplin.font10, fontFamily: Typography.fontFamily.medium, color: Colors.white },
  sponsored: {
    position: 'absolute',
    left: zeplinSize(8),
    bottom: zeplinSize(6),
    fontSize: Typography.zeplin.font9,
    color: Colors.warmGrey,
  },
});
