/*
 * Chooses what a list section shows from the state of its load: a placeholder, a failure with a
 * retry, an empty state or the items.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyState, type EmptyStateProps } from '@/ui/states/EmptyState';
import { LoadFailed } from '@/ui/states/LoadFailed';
import type { Load } from '@/ui/states/page-load';
import { SkeletonList } from '@/ui/states/Skeleton';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props<Item> {
  load: Load<Item[]>;
  placeholder?: ReactNode;
  empty?: EmptyStateProps;
  /**
   * Called only with at least one item, so it needs no case for an empty list.
   */
  children: (items: Item[]) => ReactNode;
}

/** The four states of `Screen`, for a list that is only a part of its page. */
export function LoadedList<Item>({ load, placeholder, empty, children }: Props<Item>) {
  if (load.status === 'loading') return placeholder ?? <SkeletonList style={styles.placeholder} />;
  if (load.status === 'failed') return <LoadFailed isFault={load.isFault} onRetry={() => load.reload()} />;
  // Missing data and an empty array both have no truthy length, and end in the empty state.
  return load.data?.length ? children(load.data) : <EmptyState {...empty} />;
}

const styles = StyleSheet.create({ placeholder: { padding: Spacing.base } });
