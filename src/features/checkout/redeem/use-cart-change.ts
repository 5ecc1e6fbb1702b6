import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import type { CheckoutActions } from '../page/types';

/** Sends a change of the cart, and reloads it even after a failure: only the answer may have been lost. */
export const useCartChange = (actions: CheckoutActions) =>
  useOneAtATime((request: () => Promise<unknown>) =>
    actions.whileBusy(async () => {
      await request().catch(actions.showFailure);
      await actions.refreshCart();
    }),
  );
