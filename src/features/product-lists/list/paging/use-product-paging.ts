import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { useRetryOnReconnect } from '@/ui/states/use-retry-on-reconnect';
import type { ProductListProps } from '../product-list-props';
import type { ListState } from './list-state';
import { ProductPaging } from './product-paging';

/** A list with what it has loaded, for the parts around its products. */
export interface PagedList {
  list: ProductListProps;
  state: ListState;
  paging: ProductPaging;
}

/** Loads the products that the props ask for, page by page. */
export function useProductPaging(list: ProductListProps): PagedList {
  const [paging] = useState(() => new ProductPaging(list));
  const state = useSyncExternalStore(paging.subscribe, paging.getState);
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    paging.open();
    return () => paging.close();
  }, [paging]);
  useEffect(() => paging.follow(list), [paging, list]);
  useEffect(() => navigation?.addListener('focus', () => paging.wake()), [navigation, paging]);
  useRetryOnReconnect(state.hasFailed && !state.isFault ? paging.retry : undefined);
  return { list, state, paging };
}
