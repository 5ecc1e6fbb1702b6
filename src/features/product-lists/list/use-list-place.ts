import { NavigationContext } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useCallback, useContext, useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ListLoader } from './list-loader';
import type { ListState } from './list-state';
import type { ProductListProps } from './product-list-props';

/** Until the tiles of a new search are measured. */
const settleTime = 200;
/** Until a list that was hidden stands as it did. */
const returnTime = 1000;

/**
 * Hands the owner's wishes to the loader and moves the list with them: to the first product of a new search, or back
 * to where an earlier one was left. Gives the place for the list to note how far it was scrolled.
 */
export function useListPlace<Cell>(
  loader: ListLoader,
  props: ProductListProps,
  { products, isLoading }: ListState,
  list: RefObject<FlashListRef<Cell> | null>,
) {
  const offset = useRef(0);
  const isFirstRowDue = useRef(false);
  // The owner's first view, its tabs as a rule, counts as the first row: it stays in sight.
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
  /** Where a list that was hidden has to go back to, once it has its height again. */
  const due = useRef(0);
  useEffect(() => {
    // A browser gives a screen that was hidden back at its top.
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
