import { showFailure } from './show-failure';
import { useOneRequest } from './use-one-request';

/** Runs a change of the cart's delivery: one at a time, behind the overlay. A failure is shown. */
export function useDeliveryChange() {
  const run = useOneRequest();
  return async (change: () => Promise<unknown>, onDone?: () => void): Promise<void> => {
    let isDone = false;
    await run(async () => {
      await change();
      isDone = true;
    }, showFailure);
    if (isDone) onDone?.();
  };
}
