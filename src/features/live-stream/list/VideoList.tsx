import { useState } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import type { LiveVideo } from '@/records/live-stream';
import { useBottomInset } from '@/ui/layout/use-insets';
import { EmptyState, type EmptyStateProps } from '@/ui/states/EmptyState';
import { LoadFailed } from '@/ui/states/LoadFailed';
import type { Load } from '@/ui/states/page-load';
import { SkeletonBanner } from '@/ui/states/Skeleton';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { getSortedVideoList } from '../videos';
import { LiveProductBottomSheet } from './LiveProductBottomSheet';
import { LiveStreamListItem } from './LiveStreamListItem';

const CARD_HEIGHT = Theme.zeplinSize(230);

interface Props extends Pick<FlatListProps<LiveVideo>, 'onEndReached' | 'ListFooterComponent'> {
  load: Pick<Load, 'status' | 'isFault' | 'reload'>;
  videos?: LiveVideo[];
  empty: EmptyStateProps;
}

/** Video cards in their order, in the four states of a load, with the sheet of a card's products. */
export function VideoList({ load, videos, empty, ...list }: Props) {
  const [query, setQuery] = useState<string>();
  const paddingBottom = Spacing.base + useBottomInset();
  const sorted = getSortedVideoList(videos);
  if (load.status === 'failed') return <LoadFailed hasPicture isFault={load.isFault} onRetry={load.reload} />;
  if (load.status === 'loading') {
    return (
      <View style={styles.cards}>
        <SkeletonBanner height={CARD_HEIGHT} />
        <SkeletonBanner height={CARD_HEIGHT} />
      </View>
    );
  }
  if (sorted.length === 0) return <EmptyState {...empty} />;
  return (
    <>
      <FlatList
        {...list}
        data={sorted}
        keyExtractor={({ vid_id }) => vid_id}
        renderItem={({ item }) => <LiveStreamListItem mediaData={item} onGridViewClick={setQuery} />}
        initialNumToRender={4}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={[styles.cards, { paddingBottom }]}
      />
      {query !== undefined && <LiveProductBottomSheet query={query} closeSheet={() => setQuery(undefined)} />}
    </>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: Palette.page },
  cards: { gap: Spacing.small, padding: Spacing.base },
});
