import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Impressions, openRecommended } from '@/flows/recommended-products';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import type { Recommended } from './recommended-products';

const { zeplinSize } = Theme;
const CELL = zeplinSize(74);

interface Props extends Recommended {
  /** Between two pictures. */
  gap: number;
  /** Rendered over each picture. */
  renderBadge?: (index: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A row of pictures of recommended products. Those that a drag brings into view are reported, each once. */
export function PictureStrip({ products, recommendData, gap, renderBadge, style }: Props) {
  const [impressions] = useState(() => new Impressions());
  return (
    <SideScroll
      onDragEnd={(offset) => impressions.report(offset, CELL + gap, products, recommendData)}
      contentContainerStyle={[{ gap }, style]}
    >
      {products.map((product, index) => {
        const uri = ProductUtils.getPDPProductCoverImage(product);
        return (
          <CustomTouchableOpacity
            key={product.code}
            role="link"
            aria-label={product.name}
            onPress={() => openRecommended(product, recommendData)}
          >
            <AppImage source={uri ? { uri } : Images.icon_default_square()} style={styles.picture} />
            {renderBadge?.(index)}
          </CustomTouchableOpacity>
        );
      })}
    </SideScroll>
  );
}

const styles = StyleSheet.create({ picture: { width: CELL, height: CELL, borderRadius: Spacing.rounded.tiny } });
