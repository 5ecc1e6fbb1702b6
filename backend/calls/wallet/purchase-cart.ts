import { cartRecord } from '../../bag/record';
import type { Call } from '../../call';
import { signedIn } from '../../owner';
import { createCart, type Purchase } from '../../state/carts';

/** A cart beside the bag for money on a card. It replaces an earlier one of its kind. */
export function openPurchase(call: Call, purchase: Purchase) {
  const { shop, market } = call;
  const { uid } = signedIn(call);
  const cart = Object.assign(createCart(uid, market.id, 'SAVED'), { notes: { purchase } });
  shop.carts = shop.carts.filter(
    (one) => one.owner !== uid || one.market !== market.id || one.notes.purchase?.kind !== purchase.kind,
  );
  shop.carts.push(cart);
  return cartRecord(call, cart);
}
