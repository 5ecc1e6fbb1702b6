import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { ProductUtils } from '@/rules/product/product-utils';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, TextStyles, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { ProductProps } from '../types';
import { useAbTestSettings } from './ab-test-settings';
import { PreOrderSign, preOrderNote } from './PreOrderSign';
import { PromotionIcon } from './PromotionIcon';
import type { TileLayout } from './tile-layout';

interface Props {
  tile: ProductProps;
  form: TileLayout;
  isOut: boolean;
  /** A control over the picture. */
  children?: ReactNode;
}

export function TilePicture({ tile, form, isOut, children }: Props) {
  const { productData, productImage, isAlgolia, isAds } = tile;
  const { firstSignSize, secondSignSize } = useAbTestSettings();
  const isSponsored = isAds || productData?.isSponsoredProduct;
  const side = zeplinSize(form === 'compact' ? 72 : tile.isSmallImage ? 80 : 112);
  const uri = productImage ?? ProductUtils.getPDPProductCoverImage(productData);
  return (
    <View style={[styles.box, form === 'column' ? styles.wide : { width: side, height: side }]}>
      <AppImage source={{ uri }} resizeMode="contain" style={[styles.picture, isOut && styles.faded]} />
      <View style={styles.ground} />
      <PromotionIcon
        pdpData={productData}
        isFromPLP
        isAlgolia={isAlgolia}
        isShowLiveStream={false}
        hidePromotionIcon={form !== 'column'}
        isVersionFirstIconSize={firstSignSize}
        isVersionSecondIconSize={secondSignSize}
      />
      {isOut && form !== 'compact' && (
        <View style={styles.out}>
          <CustomText numberOfLines={2} style={styles.outText}>
            {I18n.translate('pdp_label_oos')}
          </CustomText>
        </View>
      )}
      {(isSponsored || preOrderNote(productData)) && (
        <View style={styles.signs}>
          <PreOrderSign product={productData} />
          {isSponsored && (
            <CustomText numberOfLines={1} style={styles.sign}>
              {I18n.translate('productTile_sponsored')}
            </CustomText>
          )}
        </View>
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
  // Packshots have a white background: a translucent layer makes all of them the same soft one.
  ground: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black02, pointerEvents: 'none' },
  wide: { width: '100%', aspectRatio: 1 },
  picture: { width: '100%', height: '100%' },
  faded: { opacity: 0.45 },
  out: {
    position: 'absolute',
    alignSelf: 'center',
    maxWidth: '96%',
    paddingHorizontal: zeplinSize(7),
    paddingVertical: zeplinSize(4),
    borderRadius: zeplinSize(12),
    backgroundColor: Colors.black70,
  },
  outText: {
    fontSize: TextStyles.tag.fontSize,
    fontFamily: Typography.fontFamily.medium,
    textAlign: 'center',
    color: Colors.white,
  },
  signs: {
    position: 'absolute',
    left: zeplinSize(6),
    bottom: zeplinSize(6),
    alignItems: 'flex-start',
    gap: zeplinSize(3),
    pointerEvents: 'none',
  },
  sign: {
    overflow: 'hidden',
    paddingHorizontal: zeplinSize(6),
    paddingVertical: zeplinSize(2),
    borderRadius: zeplinSize(4),
    backgroundColor: Colors.white,
    fontSize: TextStyles.tag.fontSize,
    color: Colors.brownishGrey,
  },
});
