import { ask } from '@/store/ask';
import { expressCart } from '@/store/current-cart';
import { currentStore } from '@/store/current-store';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';

/** The express cart's fields in the partner's calls. */
export const cartPath = () => ({ baseSiteId: currentStore.region(), cartId: expressCart().code });

/** Never rejects: the caller continues either way. */
export async function removePrescription(): Promise<void> {
  const path = cartPath();
  if (!path.cartId) return;
  await ask((done, failed) => Vaz2uzActions.removeHybrisPrescriptionCart(path, done, failed)).catch(() => undefined);
}
