// These two requests have no callbacks: their slices contain the result.
import { useEffect, useRef, useState } from 'react';
import { asList } from '@/basics/as-list';
import type { StoreService } from '@/records/store';
import { isMacauCCEEnable } from '@/rules/bag/delivery-class';
import type { AppAction } from '@/store/create-actions';
import { dispatch } from '@/store/current-store';
import { StoreRegionActions } from '@/store/store-region/actions';
import { StoreServiceActions } from '@/store/store-service/actions';
import { useAppSelector } from '@/store/use-app-selector';
import type { Load } from '@/ui/states/page-load';
import type { StoreSearchParams } from '../routes';
import { macauRegion } from './store-search';

function useSliceLoad<Data>(request: AppAction, slice: { loading: boolean; error: unknown }, data: Data): Load<Data> {
  // Until then the slice contains the answer to an earlier request.
  const [hasAsked, setAsked] = useState(false);
  const first = useRef(request);
  useEffect(() => {
    dispatch(first.current);
    setAsked(true);
  }, []);
  const outcome = slice.error ? 'failed' : 'ready';
  return { status: !hasAsked || slice.loading ? 'loading' : outcome, data, reload: () => dispatch(request) };
}

/** The districts of each region that has stores for the purpose. */
export function useRegions({ isCheckout, isCrossborder, isShowSFLocker }: StoreSearchParams = {}) {
  const slice = useAppSelector((state) => state.storeRegionList);
  const hasMacau = !isCheckout || (!isShowSFLocker && isMacauCCEEnable());
  const regions = Object.entries(slice.storeListRegionResponse?.data ?? {})
    .filter(([name]) => hasMacau || name !== macauRegion())
    .map(([name, districts]) => ({ name, districts: asList(districts) }));
  const purpose = { isCheckout, isShowSFLocker, isCossborder: isCrossborder || undefined };
  return useSliceLoad(StoreRegionActions.getStoreRegionList(purpose), slice, regions);
}

export function useServices(): Load<StoreService[]> {
  const slice = useAppSelector((state) => state.service);
  return useSliceLoad(StoreServiceActions.getServiceList('DEFAULT'), slice, slice.featureListWsDTO?.data ?? []);
}
