import { ask } from '@/store/ask';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore, storeState } from '@/store/current-store';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';

export const expressCart = () => CartSelectors.getExpressCartResponse(storeState());

/** How the partner's calls name the express cart. */
export const cartPath = () => ({ baseSiteId: currentStore.region(), cartId: expressCart().code });

/** Never fails: whoever calls it goes on either way. */
export async function removePrescription(): Promise<void> {
  const path = cartPath();
  if (!path.cartId) return;
  await ask((done, failed) => Vaz2uzActions.removeHybrisPrescriptionCart(path, done, failed)).catch(() => undefined);
}
