import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import type { CheckoutSession } from './session';

/** Loads the whole cart into the store, and resolves with whether it has arrived. */
export async function loadCart(session: CheckoutSession, attempts = 1): Promise<boolean> {
  for (let attempt = 0; attempt < attempts && session.isOpen; attempt += 1) {
    try {
      await ask((getACartSuccess, getACartFailure) =>
        CartActions.getACart({ isFull: true, getACartSuccess, getACartFailure }),
      );
      session.hasStoredContact = false;
      session.set({ cartLoad: 'arrived' });
      return true;
    } catch {
      // Try again, if there is an attempt left.
    }
  }
  session.set({ cartLoad: 'failed' });
  return false;
}
