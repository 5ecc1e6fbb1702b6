import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PromotionIcon } from '@/features/product-lists';
import type { ProductPromotion, ProductWsDTO } from '@/records/product';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { useFloatingBar } from '../../layout/floating-bar';
import { ProductGallery } from './ProductGallery';

interface Props {
  pdpData: ProductWsDTO;
  promotionData?: ProductPromotion[];
}

/** A lower variant of the gallery, with the dots below the pictures. */
export const MainImageModule = memo(function MainImageModule({ pdpData, promotionData }: Props) {
  const { covered } = useFloatingBar();
  return (
    <View style={styles.block}>
      <ProductGallery product={pdpData} pictureHeight={Math.round(Theme.deviceWidth * 0.7)} />
      <View style={[styles.signs, covered > 0 && { top: covered + Spacing.smaller }]}>
        <PromotionIcon pdpData={pdpData} promotionData={promotionData} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { backgroundColor: Palette.surface },
  signs: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
