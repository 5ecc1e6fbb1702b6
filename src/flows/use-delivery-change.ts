import { Dialogs } from '@/alerts/dialogs';
import type { NetworkError } from '@/network/network-error';
import { useOneRequest } from './use-one-request';

const tell = (error: unknown) => Dialogs.showApiError((error as Partial<NetworkError> | undefined)?.getMessage?.());

/** Runs a change of the cart's delivery: one at a time, behind the overlay, and a failure is told. */
export function useDeliveryChange() {
  const run = useOneRequest();
  return async (change: () => Promise<unknown>, onDone?: () => void): Promise<void> => {
    let isDone = false;
    await run(async () => {
      await change();
      isDone = true;
    }, tell);
    if (isDone) onDone?.();
  };
}
