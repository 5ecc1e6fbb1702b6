/*
 * Moves products between a member's bag and a list for later, and shows or changes that list. Each
 * list lies in the shop under the member, the market and the kind of bag. The handlers get it from
 * savedList as the live array and change it in place, so no step writes it back. A saved line
 * holds only a variant and a quantity; prices are worked out anew when the list is shown.
 */
import { findCart, findEditableCart } from '../bag/find-cart';
import type { Call, Calls } from '../call';
import { signedIn } from '../owner';
import { notFound, Refusal } from '../refusal';
import { currentPrice, runningSale } from '../shop/prices';
import { productRecord } from '../shop/product-record';
import { findLine, type Line, setUnits } from '../state/carts';
import { addToCart } from './cart';
import { variantOf } from './product';

/** One list for each bag; moving back refers to the list, the other calls to the cart. */
function savedList(call: Call, name?: string): Line[] {
  // Without a name, the caller's current cart decides; any usage other than EXPRESS leads to the
  // selective list. With a name, the cart is not looked up here.
  const kind = name ?? (findCart(call).usage === 'EXPRESS' ? 'WishlistForExpressCart' : 'WishlistForSelectiveCart');
  const key = `${signedIn(call).uid} ${call.market.id} ${kind}`;
  const list = call.shop.savedForLater.get(key) ?? [];
  // A new, still empty list is stored too, or lines pushed into the returned array would be lost.
  call.shop.savedForLater.set(key, list);
  return list;
}

function savedLine(list: Line[], code: string | undefined): Line {
  // Lines are matched by the variant that the code leads to, not by the code's text.
  const line = list.find(({ variant }) => variant === variantOf(code));
  if (!line) throw notFound('Saved product');
  return line;
}

/** Products that members saved from a bag for another time. Offers only apply in the bag. */
export const savedForLaterCalls = {
  getNextTimePurchaseListApi: (call) => ({
    orderEntries: savedList(call, call.path.cartMode).map(({ variant, quantity }, entryNumber) => ({
      entryNumber,
      quantity,
      product: productRecord(call, variant),
      basePrice: call.price(currentPrice(variant, call.market, runningSale(call.shop))),
      totalPrice: call.price(currentPrice(variant, call.market, runningSale(call.shop)) * quantity),
    })),
  }),
  moveCartEntriesToNextTimePurchaseApi(call) {
    const cart = findEditableCart(call);
    const list = savedList(call);
    // Empty parts, as in "A,,B", are dropped, and a request without codes moves nothing.
    for (const code of call.query.productCodes?.split(',').filter(Boolean) ?? []) {
      // A subscription is never saved: the list does not keep its plan.
      const line = findLine(cart, variantOf(code));
      // A code without such a line in the bag is passed over, and the others still move.
      if (!line) continue;
      const saved = list.find(({ variant }) => variant === line.variant);
      // The sum is capped: if the maximum were 10, 8 saved units and 5 from the bag would become
      // 10.
      if (saved) saved.quantity = Math.min(saved.quantity + line.quantity, call.shop.maxOrderQuantity);
      else list.push({ variant: line.variant, quantity: line.quantity });
      setUnits(cart, line.variant, 0);
    }
    return {};
  },
  // The units that the bag cannot take stay in the list.
  moveNextTimePurchaseApi(call) {
    const cart = findEditableCart(call);
    const list = savedList(call, call.query.name);
    for (const code of call.queries('productCodes')) {
      const saved = savedLine(list, code);
      const { statusCode, quantityAdded = 0 } = addToCart(call, cart, code, saved.quantity);
      // A result without quantityAdded counts as 0 and is refused; a partial success goes on.
      if (quantityAdded <= 0) throw new Refusal(statusCode === 'noStock' ? 'E110001' : 'E110023', 'Nothing was moved');
      // Only the units that the bag took leave the list: of 5 saved with 3 added, 2 remain. A line
      // that reaches 0 is removed.
      saved.quantity -= quantityAdded;
      if (saved.quantity === 0) list.splice(list.indexOf(saved), 1);
    }
    return {};
  },
  updateNextTimePurchaseApi(call) {
    const saved = savedLine(savedList(call), call.path.productCode);
    const quantity = Number(call.query.qty);
    // A missing qty becomes NaN, which isInteger turns away, as it does 1.5. The quantity is
    // replaced, not added to.
    if (!Number.isInteger(quantity) || quantity < 1 || quantity > call.shop.maxOrderQuantity) {
      throw new Refusal('E110023', `Not a quantity: ${call.query.qty}`);
    }
    saved.quantity = quantity;
    return {};
  },
  removeNextTimePurchaseApi(call) {
    const list = savedList(call);
    // savedLine throws for a product that is not in the list, so indexOf cannot give -1 here, with
    // which splice would remove the last line.
    list.splice(list.indexOf(savedLine(list, call.path.productCode)), 1);
    return {};
  },
} satisfies Calls;
