import { NavigationContext } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useCallback, useContext, useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ListLoader } from './list-loader';
import type { ListState } from './list-state';
import type { ProductListProps } from './product-list-props';

/** Hidden until the tiles of a new search are measured. */
const settleTime = 200;
/** Hidden until a list that was covered is scrolled back to its position. */
const returnTime = 1000;

/**
 * Passes the parent's props to the loader and scrolls the list accordingly: to the first product of a new search, or
 * back to the position of an earlier one. Returns the ref in which the list stores its scroll offset.
 */
export function useListPlace<Cell>(
  loader: ListLoader,
  props: ProductListProps,
  { products, isLoading }: ListState,
  list: RefObject<FlashListRef<Cell> | null>,
) {
  const offset = useRef(0);
  const isFirstRowDue = useRef(false);
  // The parent's first view, usually its tabs, counts as the first row: it stays visible.
  const firstViewHeight = useRef(0);
  const onFirstViewLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    firstViewHeight.current = nativeEvent.layout.height;
  };
  const findFirstRow = useCallback(() => (list.current?.getFirstItemOffset() ?? 0) - firstViewHeight.current, [list]);

  useEffect(() => {
    const hadProducts = Boolean(loader.getState().products?.length);
    const firstRow = findFirstRow();
    const place = loader.follow(props, offset.current < firstRow - 100 ? firstRow : offset.current);
    if (place === 'new') isFirstRowDue.current = hadProducts;
    if (typeof place !== 'number') return;
    const moving = setTimeout(() => list.current?.scrollToOffset({ offset: place, animated: false }));
    return () => clearTimeout(moving);
  }, [loader, props, list, findFirstRow]);

  const isThere = !isLoading && Boolean(products?.length);
  useEffect(() => {
    if (!isThere || !isFirstRowDue.current) return;
    const moving = setTimeout(() => {
      isFirstRowDue.current = false;
      list.current?.scrollToOffset({ offset: findFirstRow(), animated: true });
    }, settleTime);
    return () => clearTimeout(moving);
  }, [isThere, list, findFirstRow]);

  const navigation = useContext(NavigationContext);
  /** The position that a covered list returns to, once it has its height again. */
  const due = useRef(0);
  useEffect(() => {
    // A browser scrolls a screen that was hidden back to its top.
    let left = 0;
    let waiting: ReturnType<typeof setTimeout>;
    const onBlur = navigation?.addListener('blur', () => {
      left = offset.current;
    });
    const onFocus = navigation?.addListener('focus', () => {
      due.current = left;
      waiting = setTimeout(() => {
        due.current = 0;
      }, returnTime);
    });
    return () => {
      onBlur?.();
      onFocus?.();
      clearTimeout(waiting);
    };
  }, [navigation]);
  const onContentSizeChange = (_: number, height: number) => {
    if (!due.current || height <= due.current) return;
    list.current?.scrollToOffset({ offset: due.current, animated: false });
    due.current = 0;
  };

  return { offset, onContentSizeChange, onFirstViewLayout };
}
