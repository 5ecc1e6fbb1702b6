import { useEffect, useState } from 'react';
import { dispatch } from '@/store/current-store';
import { HomeActions } from '@/store/home/actions';
import { useAppSelector } from '@/store/use-app-selector';

/** How long the sign of a refresh stays: owners do not say when they are done. */
const signTime = 4000;

/** Loads the list anew when the shopper pulls it down, or when another shop delivers from now on. */
export function useRefresh(reload: () => void): { refreshing: boolean; refresh: () => void } {
  const [refreshing, setRefreshing] = useState(false);
  const isOtherShop = useAppSelector((state) => state.home.homeExpressUpdateProductList);

  const refresh = () => {
    if (refreshing) return;
    setRefreshing(true);
    reload();
  };
  useEffect(() => {
    if (!refreshing) return;
    const ending = setTimeout(() => setRefreshing(false), signTime);
    return () => clearTimeout(ending);
  }, [refreshing]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each new shop
  useEffect(() => {
    if (!isOtherShop) return;
    refresh();
    dispatch(HomeActions.updateReduxData({ homeExpressUpdateProductList: false }));
  }, [isOtherShop]);
  return { refreshing, refresh };
}
