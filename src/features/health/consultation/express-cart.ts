import { ask } from '@/store/ask';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore, storeState } from '@/store/current-store';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';

export const expressCart = () => CartSelectors.getExpressCartResponse(storeState());

/** The express cart's fields in the partner's calls. */
export const cartPath = () => ({ baseSiteId: currentStore.region(), cartId: expressCart().code });

/** Never rejects: the caller continues either way. */
export async function removePrescription(): Promise<void> {
  const path = cartPath();
  if (!path.cartId) return;
  await ask((done, failed) => Vaz2uzActions.removeHybrisPrescriptionCart(path, done, failed)).catch(() => undefined);
}
