import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ProductUtils } from '@/rules/product/product-utils';
import { AppImage } from '@/ui/AppImage';
import { CustomTouchableOpacity } from '@/ui/CustomTouchableOpacity';
import { Spacing, Theme } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import { Impressions, openRecommended } from '@/ui/recommended-products';
import { SideScroll } from '@/ui/SideScroll';
import type { Recommended } from './recommended-products';

const { zeplinSize } = Theme;
const CELL = zeplinSize(74);

interface Props extends Recommended {
  /** Between two pictures. */
  gap: number;
  /** Lies over each picture. */
  renderBadge?: (place: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Pictures of recommended products in a row. Those that a drag brings into view are reported, each once. */
export function PictureStrip({ products, recommendData, gap, renderBadge, style }: Props) {
  const [impressions] = useState(() => new Impressions());
  return (
    <SideScroll
      onDragEnd={(offset) => impressions.report(offset, CELL + gap, products, recommendData)}
      contentContainerStyle={[{ gap }, style]}
    >
      {products.map((product, place) => {
        const uri = ProductUtils.getPDPProductCoverImage(product);
        return (
          <CustomTouchableOpacity
            key={product.code}
            role="link"
            aria-label={product.name}
            onPress={() => openRecommended(product, recommendData)}
          >
            <AppImage source={uri ? { uri } : Images.icon_default_square()} style={styles.picture} />
            {renderBadge?.(place)}
          </CustomTouchableOpacity>
        );
      })}
    </SideScroll>
  );
}

const styles = StyleSheet.create({ picture: { width: CELL, height: CELL, borderRadius: Spacing.rounded.tiny } });
