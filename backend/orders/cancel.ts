import { paymentAccountOf } from '../bag/payment';
import type { Call } from '../call';
import { earnedPoints } from '../calls/payment/points';
import { fieldOptions } from '../forms/options';
import { signedIn } from '../owner';
import { Refusal } from '../refusal';
import { isoTime } from '../shop/prices';
import { holdingsOf } from '../state/holdings';
import type { Order } from '../state/orders';
import type { Payment } from '../state/payments';
import { bookPoints } from '../state/point-lots';

/** Until it is packed. Cards, recharges, rewards and vouchers are delivered on payment, so they cannot be cancelled. */
export function isCancellable({ cart, steps, cancelReason }: Order): boolean {
  const isHandedOut =
    cart.notes.purchase !== undefined ||
    cart.usage === 'REDEMPTION' ||
    cart.lines.some(({ variant: { product } }) => product.traits.isMemberCard || product.traits.isVirtual);
  return steps < 2 && !cancelReason && !isHandedOut;
}

function reversePoints(call: Call, { cart }: Order, payment: Payment): void {
  const earned = earnedPoints(call, cart);
  if (earned === 0 && payment.points === 0) return;
  bookPoints(signedIn(call), call.shop.now(), { earned: payment.points, spent: earned });
  paymentAccountOf(call).pointMovements.unshift({
    transactionDate: isoTime(call.shop.now()),
    storeName: 'Tolvary Online',
    supplier: 'Tolvary',
    paymentAmount: call.price(-payment.amount),
    earnPoint: payment.points,
    redeemPoint: earned,
  });
}

/** Reverts the effects of paying the order: used rewards are returned, and earned ones are removed. */
function refund(call: Call, order: Order, payment: Payment): void {
  const { cart } = order;
  for (const { variant, quantity } of cart.lines) call.shop.sell(variant, -quantity);
  reversePoints(call, order, payment);
  const { usedOffers } = paymentAccountOf(call);
  for (const uid of cart.bankOffers ?? []) usedOffers[uid] = (usedOffers[uid] ?? 1) - 1;
  for (const { card } of cart.cardPayments) {
    card.transactions = card.transactions.filter(({ orderCode }) => orderCode !== cart.code);
  }

  const holdings = holdingsOf(call);
  for (const ticket of [...holdings.coupons, ...holdings.vouchers]) {
    if (ticket.used?.orderCode === cart.code) ticket.used = undefined;
  }
  holdings.stamps = holdings.stamps.filter(({ reference }) => reference !== cart.code);
  for (const [id, { orderCode, isClaimed }] of holdings.missions) {
    if (orderCode === cart.code && !isClaimed) holdings.missions.delete(id);
  }
}

export function cancel(call: Call, order: Order, reason: unknown): void {
  if (!isCancellable(order)) throw new Refusal('E141001', 'This order can no longer be cancelled');
  const cancelReason = fieldOptions(call, 'CANCEL_REASON').find(({ id }) => id === reason)?.id;
  if (!cancelReason) throw new Refusal('E150011', 'A cancellation needs one of the listed reasons');
  if (order.payment?.state === 'paid') refund(call, order, order.payment);
  const cancelled = { status: 'CANCELLED', properStatus: 'CANCELLED', consignment: undefined };
  Object.assign(order, { ...cancelled, cancelReason, cancelledAt: call.shop.now() } satisfies Partial<Order>);
}
