import type { MemberAddress } from '@/records/address';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import { storeOfAddress, takesExpress } from '../shop/express-areas';
import type { Store } from '../shop/stores';
import type { Cart } from '../state/carts';

/** Another store can only take over an express bag if it has everything in it. */
export function checkExpressStore(call: Call, cart: Cart, store: Store): void {
  if (!takesExpress(call, store)) throw new Refusal('E110070', `${store.name} takes no express orders`);
  const changesHands = cart.usage === 'EXPRESS' && cart.store !== store.code;
  if (changesHands && cart.lines.some(({ variant }) => call.shop.limitOf(variant) === 0)) {
    throw new Refusal('E110001', 'Out of stock');
  }
}

/** An express delivery comes from the store that serves its address. */
export function storeServing(call: Call, cart: Cart, address: MemberAddress): Store {
  const store = storeOfAddress(call, address);
  // With E110060 the checkout returns a standard bag to standard delivery.
  if (!store) throw new Refusal(cart.usage === 'EXPRESS' ? 'E110070' : 'E110060', 'No store serves this address');
  return store;
}

/** False for an express bag that was given the store of another area. */
export const reaches = (call: Call, cart: Cart, address: MemberAddress | undefined): boolean =>
  cart.usage !== 'EXPRESS' || !cart.store || storeOfAddress(call, address)?.code === cart.store;
