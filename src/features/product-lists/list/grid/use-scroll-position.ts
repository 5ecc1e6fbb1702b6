import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useCallback, useEffect, useRef } from 'react';
import { usePositionWhenCovered } from '@/ui/layout/use-position-when-covered';

/** Until the tiles of a new search are measured. */
const settleTime = 200;

interface Shown {
  /** Identifies what the list shows. Each search has a scroll position of its own. */
  search: string;
  hasProducts: boolean;
}

/**
 * Keeps the scroll position of a list: a new search begins at its first product, an earlier one continues where it was
 * left, and a list that was covered by another screen stays where it is. Returns the ref in which the list stores its
 * scroll offset.
 */
export function useScrollPosition<Line>(list: RefObject<FlashListRef<Line> | null>, { search, hasProducts }: Shown) {
  const offset = useRef(0);
  // What stands directly above the products, usually tabs, stays visible with the first of them.
  const firstViewHeight = useRef(0);
  const findFirstRow = useCallback(() => (list.current?.getFirstItemOffset() ?? 0) - firstViewHeight.current, [list]);

  const positions = useRef(new Map<string, number>());
  const last = useRef<Shown>({ search, hasProducts });
  const isFirstRowDue = useRef(false);
  useEffect(() => {
    const before = last.current;
    last.current = { search, hasProducts };
    if (before.search === search) return;
    const firstRow = findFirstRow();
    positions.current.set(before.search, offset.current < firstRow - 100 ? firstRow : offset.current);
    const position = hasProducts ? positions.current.get(search) : undefined;
    isFirstRowDue.current = position === undefined && before.hasProducts;
    if (position === undefined) return;
    setTimeout(() => list.current?.scrollToOffset({ offset: position, animated: false }));
  }, [search, hasProducts, list, findFirstRow]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: also when another search has its products at once
  useEffect(() => {
    if (!hasProducts || !isFirstRowDue.current) return;
    const moving = setTimeout(() => {
      isFirstRowDue.current = false;
      list.current?.scrollToOffset({ offset: findFirstRow(), animated: true });
    }, settleTime);
    return () => clearTimeout(moving);
  }, [search, hasProducts, list, findFirstRow]);

  const onContentSizeChange = usePositionWhenCovered(list, offset);
  return { offset, firstViewHeight, onContentSizeChange };
}
