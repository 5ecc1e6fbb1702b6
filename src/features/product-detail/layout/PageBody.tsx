import { memo, type Ref, Suspense, useDeferredValue, useImperativeHandle, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { SilentErrorBoundary } from '@/ui/states/SilentErrorBoundary';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { type BlockProps, type PageActions, type Section, sections } from '../page/types';
import { HeaderSticky } from './HeaderSticky';
import { LayoutListeners } from './in-view';
import { type RowId, rowOrder } from './row-order';
import { rows } from './rows';
import { type Heights, offsetOf, recommendationRows, tabAt } from './section-offsets';

/** Outside its error boundary, so that a condition that throws also only affects its own row. */
function RowContent({ id, page }: BlockProps & { id: RowId }) {
  const row = rows[id];
  return row && (row.when?.(page) ?? true) ? <row.Block page={page} /> : null;
}

const Row = memo((props: BlockProps & { id: RowId }) => (
  <SilentErrorBoundary>
    <Suspense>
      <RowContent {...props} />
    </Suspense>
  </SilentErrorBoundary>
));

interface Props extends BlockProps {
  ref: Ref<Pick<PageActions, 'scrollToSection'>>;
  recommendationPosition: string;
}

/** The blocks in their sections, under sticky tabs that follow the scrolling. */
export function PageBody({ ref, page, recommendationPosition }: Props) {
  const list = useRef<ScrollView>(null);
  const heights = useRef<Heights>({});
  const [selectedIndex, setSelectedIndex] = useState(-1);
  // Content below the first screen renders after the price is visible, and with a lower priority than presses.
  const laterPage = useDeferredValue<typeof page | null>(page, null);

  const [moveWatchers] = useState(() => new Set<() => void>());
  const notifyMoveWatchers = () => {
    for (const watcher of moveWatchers) watcher();
  };

  const scrollToSection = (section: Section) => list.current?.scrollTo({ y: offsetOf(section, heights.current) });
  useImperativeHandle(ref, () => ({ scrollToSection }));

  const follow: ScrollViewProps['onScroll'] = ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
    const isAtEnd = contentOffset.y + layoutMeasurement.height >= contentSize.height - 1;
    setSelectedIndex(tabAt(contentOffset.y, heights.current, isAtEnd));
    notifyMoveWatchers();
  };

  function part(name: keyof Heights, ids: readonly RowId[], shown: typeof laterPage) {
    const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // In a browser a covered screen has no size.
      if (layout.width > 0) heights.current[name] = layout.height;
    };
    return <View onLayout={measure}>{shown && ids.map((id) => <Row key={id} id={id} page={shown} />)}</View>;
  }

  return (
    <ScrollView
      ref={list}
      stickyHeaderIndices={[1]}
      scrollEventThrottle={50}
      onScroll={follow}
      onContentSizeChange={notifyMoveWatchers}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    >
      {part('top', rowOrder.top, page)}
      <HeaderSticky
        selectedIndex={selectedIndex}
        onPressHeader={(index) => scrollToSection(sections[index] ?? 'product')}
      />
      {part('product', rowOrder.product, page)}
      {part('review', rowOrder.review, laterPage)}
      {part('description', rowOrder.description, laterPage)}
      <LayoutListeners value={moveWatchers}>
        {part('recommendations', recommendationRows(recommendationPosition), laterPage)}
      </LayoutListeners>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: Palette.page },
  content: { paddingBottom: Spacing.smaller },
});
