import type { Call } from '../call';
import { ownerOf } from '../owner';
import { notFound, Refusal } from '../refusal';
import { runningSale } from '../shop/prices';
import type { Cart } from '../state/carts';
import { holdingsOf, statusOf, type Ticket } from '../state/holdings';
import { pointsOf } from '../state/point-lots';
import { withEarnedGifts } from './gifts';
import { valueOfPoints } from './payment';
import { allowanceFor } from './staff-discount';

/** Coupons and vouchers that have ended since, or were used elsewhere, come off. Guests hold none. */
function dropEndedRewards(call: Call, cart: Cart): void {
  if (cart.owner === 'anonymous') return;
  const isReady = (ticket: Ticket) => statusOf(ticket, call.shop.now()) === 'READY';
  const ended = holdingsOf(call).coupons.filter((ticket) => !isReady(ticket));
  cart.coupons = cart.coupons.filter((code) => !ended.some((ticket) => ticket.code === code));
  cart.vouchers = cart.vouchers.filter(isReady);
}

/** Points that pay a part of the cart may have been spent since, or have expired. */
function dropSpentPoints(call: Call, cart: Cart): void {
  if (!cart.pointsMoney) return;
  const balance = valueOfPoints(call.market, pointsOf(call.member, call.shop.now()));
  cart.pointsMoney = Math.min(cart.pointsMoney, balance) || undefined;
}

/** A cart with its current prices, rewards and gifts. */
function upToDate(call: Call, cart: Cart): Cart {
  cart.flashSale = runningSale(call.shop);
  dropEndedRewards(call, cart);
  dropSpentPoints(call, cart);
  cart.staffAllowance = allowanceFor(call, cart) || undefined;
  return withEarnedGifts(cart);
}

/** The caller's carts in this market. Guests have no list: they know theirs by its guid. */
export const cartsOf = (call: Call): Cart[] => {
  const owner = ownerOf(call);
  return owner === 'anonymous'
    ? []
    : call.shop.carts
        .filter((cart) => cart.owner === owner && cart.market === call.market.id)
        .map((cart) => upToDate(call, cart));
};

/** The cart in a path: a member's by code, guid or "current", a guest's by guid. */
export function findCart(call: Call, id = call.path.cartId): Cart {
  const owner = 'userId' in call.path ? ownerOf(call) : (call.member?.uid ?? 'anonymous');
  const mine = call.shop.carts.filter((cart) => cart.owner === owner && cart.market === call.market.id);
  const cart =
    mine.find(({ guid, code }) => guid === id || (owner !== 'anonymous' && code === id)) ??
    (owner !== 'anonymous' && id === 'current' ? mine.find(({ usage }) => usage === 'STANDARD') : undefined);
  if (!cart) throw notFound('Cart');
  // A member may have got a card since the cart was opened.
  if (owner !== 'anonymous') {
    cart.ownerGroup = call.member?.group;
    cart.discountGroup = call.market.id === 'tvyph' && call.member?.isSeniorCitizen ? 'SC' : undefined;
  }
  return upToDate(call, cart);
}

/** A cart whose lines are to change. What a doctor has prescribed is ordered as it is, or ended as a whole. */
export function findEditableCart(call: Call, id?: string): Cart {
  const cart = findCart(call, id);
  if (cart.notes.ePrescriptionCode) throw new Refusal('E110071', 'The lines of a prescription cannot be changed');
  return cart;
}
