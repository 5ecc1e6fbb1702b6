import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Product, type ProductProps } from '@/features/product-lists';
import { Impressions } from '@/flows/recommended-products';
import type { ProductWsDTO } from '@/records/product';
import type { RecommendInfo } from '@/records/product-page';
import { SideScroll } from '@/ui/layout/SideScroll';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import { useFirstInView } from '../../layout/in-view';
import { fullyInView } from './recommendation-rules';

const layout = { inset: Spacing.base, tileWidth: Theme.zeplinSize(150), gap: 15, windowWidth: Theme.deviceWidth };
/** A tile counts as seen when it has been still for this long. */
const SEEN_AFTER = 1000;
/** Enough to fill the width, until the shopper has scrolled down to the strip. */
const FIRST_TILES = 3;

interface Props {
  title: string;
  products: ProductWsDTO[];
  recommendInfo: RecommendInfo | undefined;
  /** Differences from a plain tile. */
  tile: ProductProps;
  /** Whether products count as seen where the strip stops, or when a drag has brought them into view. */
  countsAt: 'rest' | 'dragEnd';
}

/** One recommender's products in a row. */
export const ProductStrip = memo(function ProductStrip({ title, products, recommendInfo, tile, countsAt }: Props) {
  const { ref, wasInView } = useFirstInView();
  const [impressions] = useState(() => new Impressions());
  const [offset, setOffset] = useState(0);

  useEffect(() => {
    if (!wasInView || countsAt !== 'rest') return;
    const report = () => impressions.reportSeen(fullyInView(products, offset, layout), recommendInfo);
    const timer = setTimeout(report, SEEN_AFTER);
    return () => clearTimeout(timer);
  }, [wasInView, countsAt, impressions, products, offset, recommendInfo]);

  const counting =
    countsAt === 'dragEnd'
      ? { onDragEnd: (end: number) => impressions.report(end, layout.tileWidth + layout.gap, products, recommendInfo) }
      : {};
  return (
    <Block isFullWidth>
      <View ref={ref} collapsable={false} role="group" aria-label={title}>
        <SectionHeading title={title} style={styles.heading} />
        <SideScroll
          {...counting}
          scrollEventThrottle={100}
          onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.x)}
          contentContainerStyle={styles.tiles}
        >
          {(wasInView ? products : products.slice(0, FIRST_TILES)).map((product, index) => (
            <Product
              // biome-ignore lint/suspicious/noArrayIndexKey: a recommender may name a product twice
              key={`${product.code} ${index}`}
              {...tile}
              productData={product}
              index={index}
              sourceKeyword={recommendInfo}
              width={layout.tileWidth}
              leftRightPadding={0}
            />
          ))}
        </SideScroll>
      </View>
    </Block>
  );
});

const styles = StyleSheet.create({
  heading: { paddingHorizontal: layout.inset },
  tiles: { gap: layout.gap, paddingHorizontal: layout.inset },
});
