import { useRef } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import type { NetworkError } from '@/network/network-error';
import { dispatch } from '@/store/current-store';
import { LoadingActions } from '@/store/loading/actions';

/** Runs a change of the cart's delivery: one at a time, behind the overlay, and a failure is told. */
export function useDeliveryChange() {
  const isUnderWay = useRef(false);
  return async (change: () => Promise<unknown>, onDone?: () => void): Promise<void> => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    dispatch(LoadingActions.isLoading(true));
    const failure = await change().then(
      () => undefined,
      (error?: Partial<NetworkError>) => ({ message: error?.getMessage?.() }),
    );
    dispatch(LoadingActions.isLoading(false));
    isUnderWay.current = false;
    if (failure) Dialogs.showApiError(failure.message);
    else onDone?.();
  };
}
