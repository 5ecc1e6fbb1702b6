import { type ReactNode, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { ProductUtils } from '@/rules/product/product-utils';
import { AppImage } from '@/ui/AppImage';
import { CustomTouchableOpacity } from '@/ui/CustomTouchableOpacity';
import { Spacing, Theme } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import { useMouseDrag } from '@/ui/mouse-drag';
import { openRecommended, type Recommended } from './recommended-products';

const { deviceWidth, zeplinSize } = Theme;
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
  const row = useRef<ScrollView>(null);
  const seen = useRef(new Set<string | undefined>());
  useMouseDrag(row, { axis: 'x' });
  const report = (x: number) => {
    const pitch = CELL + gap;
    if (x <= 0 || x >= pitch * products.length) return;
    const visible = products.slice(0, Math.floor((deviceWidth + x) / pitch));
    const fresh = visible.filter(({ code }) => !seen.current.has(code));
    if (fresh.length > 0) O2aiTracker.postO2aiProductImpression(fresh, recommendData);
    for (const { code } of fresh) seen.current.add(code);
  };
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      onScrollEndDrag={({ nativeEvent }) => report(nativeEvent.contentOffset.x)}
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
    </ScrollView>
  );
}

const styles = StyleSheet.create({ picture: { width: CELL, height: CELL, borderRadius: Spacing.rounded.tiny } });
