import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { HomeActions } from '@/store/home/actions';
import type { RootState } from '@/store/root-reducer';

/** How long the sign of a refresh stays: owners do not say when they are done. */
const signTime = 4000;

/** Loads the list anew when the shopper pulls it down, or when another shop delivers from now on. */
export function useRefresh(reload: () => void): { refreshing: boolean; refresh: () => void } {
  const dispatch = useDispatch();
  const [refreshing, setRefreshing] = useState(false);
  const isOtherShop = useSelector((state: RootState) => state.home.homeExpressUpdateProductList);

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
