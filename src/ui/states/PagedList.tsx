import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useInfiniteScroll } from '@/ui/layout/use-infinite-scroll';
import { useBottomInset } from '@/ui/layout/use-insets';
import { Spacing } from '@/ui/tokens/design-tokens';
import { LazyLoading } from './LazyLoading';
import { LoadFailed } from './LoadFailed';

interface Props<Item> {
  items: Item[];
  renderItem: (item: Item) => ReactElement;
  /** From `usePages`. */
  more: 'loading' | 'failed' | undefined;
  loadMore: () => void;
  header?: ReactElement;
  empty?: ReactElement;
}

/** A list of cards, which requests the next page near its end. */
export function PagedList<Item>({ items, renderItem, more, loadMore, header, empty }: Props<Item>) {
  const paddingBottom = useBottomInset();
  const listEnd = useInfiniteScroll(more === 'failed' ? undefined : loadMore);
  return (
    <FlatList
      data={items}
      renderItem={({ item }) => renderItem(item)}
      {...listEnd}
      contentContainerStyle={styles.list}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      ListFooterComponent={
        <View style={{ paddingBottom }}>
          {more === 'failed' ? <LoadFailed onRetry={loadMore} /> : <LazyLoading isFocused={more === 'loading'} />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ list: { padding: Spacing.base, gap: Spacing.small } });
