import { mayLackCart } from '@/basics/outcome';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { currentCart } from '@/store/current-cart';
import type { CheckoutSession } from './session';

/** Backends delete a bag that was paid for, perhaps on another device. The list of bags then has a new one. */
async function loadSuccessor(failure: unknown): Promise<boolean> {
  if (!mayLackCart(failure)) return false;
  const { code } = currentCart();
  await ask((onSuccess, onFail) => CartActions.getAllCarts({ skipSetDeliveryMode: true, onSuccess, onFail }));
  return currentCart().code !== code;
}

/** Loads the whole cart into the store, and resolves with whether it has arrived. */
export async function loadCart(session: CheckoutSession, attempts = 1): Promise<boolean> {
  const load = () =>
    ask((getACartSuccess, getACartFailure) =>
      CartActions.getACart({ isFull: true, getACartSuccess, getACartFailure }),
    ).then(() => true, loadSuccessor);
  for (let attempt = 0; attempt < attempts && session.isOpen; attempt += 1) {
    if (!(await load().catch(() => false))) continue;
    session.hasStoredContact = false;
    session.set({ cartLoad: 'arrived' });
    return true;
  }
  session.set({ cartLoad: 'failed' });
  return false;
}
