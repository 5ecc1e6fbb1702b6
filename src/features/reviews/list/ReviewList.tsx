import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useInfiniteScroll } from '@/ui/layout/use-infinite-scroll';
import { useBottomInset } from '@/ui/layout/use-insets';
import { EmptyState, type EmptyStateProps } from '@/ui/states/EmptyState';
import { LoadFailed } from '@/ui/states/LoadFailed';
import type { Load } from '@/ui/states/page-load';
import { SkeletonList } from '@/ui/states/Skeleton';
import type { usePages } from '@/ui/states/use-pages';
import { Spacing } from '@/ui/tokens/design-tokens';

/** What a list offers beyond its first page. */
export type Paging = Omit<ReturnType<typeof usePages>, 'load'>;

interface Props<Row> {
  load: Load;
  rows: Row[];
  renderRow(row: Row): ReactElement;
  paging?: Paging;
  /** Scrolls with the rows, and stays while they load. */
  header?: ReactElement;
  empty?: EmptyStateProps & { testID?: string };
}

/** Cards, one below the other, in the four states of a page and with its further pages. */
export function ReviewList<Row>({ load, rows, renderRow, paging, header, empty }: Props<Row>) {
  // A change of the foot's height counts as reaching the end: a failed page would be requested endlessly.
  const listEnd = useInfiniteScroll(paging?.more === 'failed' ? undefined : paging?.loadMore, 0.2);

  function renderInstead() {
    if (load.status === 'loading') return <SkeletonList count={5} />;
    if (load.status === 'failed') return <LoadFailed hasPicture isFault={load.isFault} onRetry={load.reload} />;
    if (!empty) return null;
    const { testID, ...message } = empty;
    return (
      <View testID={testID} style={styles.grows}>
        <EmptyState {...message} />
      </View>
    );
  }

  function renderFoot() {
    if (!paging?.more) return null;
    return paging.more === 'failed' ? <LoadFailed onRetry={paging.loadMore} /> : <SkeletonList count={1} />;
  }

  const shown = load.status === 'ready' ? rows : [];
  const inset = useBottomInset();
  // A message without other content fills the page's background.
  const isMessage = shown.length === 0 && load.status !== 'loading' && !header;
  return (
    <FlatList
      data={shown}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={header}
      ListEmptyComponent={renderInstead()}
      ListFooterComponent={renderFoot()}
      {...listEnd}
      contentContainerStyle={[
        styles.grows,
        !isMessage && styles.content,
        { paddingBottom: (isMessage ? 0 : Spacing.base) + inset },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  grows: { flexGrow: 1 },
  content: { padding: Spacing.base, gap: Spacing.small },
});
