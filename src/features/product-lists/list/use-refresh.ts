import { useEffect, useRef, useState } from 'react';
import { dispatch } from '@/store/current-store';
import { HomeActions } from '@/store/home/actions';
import { useAppSelector } from '@/store/use-app-selector';

/** How long the refresh indicator stays: parents do not report when they are done. */
const signTime = 4000;

/** Reloads the list after a pull to refresh, or when the store that delivers has changed. */
export function useRefresh(reload: () => void): { refreshing: boolean; refresh: () => void } {
  const [refreshing, setRefreshing] = useState(false);
  const isOtherShop = useAppSelector((state) => state.home.homeExpressUpdateProductList);

  const refresh = () => {
    setRefreshing(true);
    reload();
  };
  useEffect(() => {
    if (!refreshing) return;
    const ending = setTimeout(() => setRefreshing(false), signTime);
    return () => clearTimeout(ending);
  }, [refreshing]);

  // A list that opens only now loads from the new shop anyway.
  const isOpen = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each new shop
  useEffect(() => {
    const wasOpen = isOpen.current;
    isOpen.current = true;
    if (!isOtherShop) return;
    if (wasOpen) refresh();
    dispatch(HomeActions.updateReduxData({ homeExpressUpdateProductList: false }));
  }, [isOtherShop]);
  return { refreshing, refresh: () => refreshing || refresh() };
}
