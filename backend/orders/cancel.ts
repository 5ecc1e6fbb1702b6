import { paymentAccountOf } from '../bag/payment';
import { totalsOf } from '../bag/totals';
import type { Call, Shopper } from '../call';
import { returnCardPoints } from '../calls/payment/card-points';
import { bookOnlinePoints } from '../calls/payment/points';
import { refundToCard } from '../calls/wallet/cards';
import { fieldOptions } from '../forms/options';
import { Refusal } from '../refusal';
import { holdingsOf } from '../state/holdings';
import type { Order } from '../state/orders';
import type { Payment } from '../state/payments';

/** Until it is packed. Cards, recharges, rewards and vouchers are delivered on payment, so they cannot be cancelled. */
export function isCancellable({ cart, steps, cancelReason }: Order): boolean {
  const isHandedOut =
    cart.notes.purchase !== undefined ||
    cart.usage === 'REDEMPTION' ||
    cart.lines.some(({ variant: { product } }) => product.traits.isMemberCard || product.traits.isVirtual);
  return steps < 2 && !cancelReason && !isHandedOut;
}

/** Reverts the effects of paying the order: used rewards are returned, and earned ones are removed. */
function refund(call: Shopper, order: Order, payment: Payment): void {
  const { cart } = order;
  const { countedOffers, cardPayments, staffDiscount } = totalsOf(cart, call.market);
  for (const { variant, quantity } of cart.lines) call.shop.sell(variant, -quantity);
  const isPaid = payment.earned !== undefined;
  bookOnlinePoints(call, { earned: payment.points, spent: payment.earned ?? 0, paid: isPaid ? -payment.amount : 0 });
  const account = paymentAccountOf(call);
  account.usedStaffDiscount -= staffDiscount;
  for (const { uid } of countedOffers) account.usedOffers[uid] = (account.usedOffers[uid] ?? 1) - 1;
  for (const { card, amount } of cardPayments) refundToCard(call, card, amount, cart.code);
  returnCardPoints(call, payment);

  const holdings = holdingsOf(call);
  for (const ticket of [...holdings.coupons, ...holdings.vouchers]) {
    if (ticket.used?.orderCode === cart.code) ticket.used = undefined;
  }
  holdings.stamps = holdings.stamps.filter(({ reference }) => reference !== cart.code);
  for (const [id, { orderCode, isClaimed }] of holdings.missions) {
    if (orderCode === cart.code && !isClaimed) holdings.missions.delete(id);
  }
}

/** Cancels an order, whoever wishes it, and returns what it has used. */
export function endOrder(call: Shopper, order: Order, cancelReason: string): void {
  if (order.payment?.state === 'paid') refund(call, order, order.payment);
  const cancelled = { status: 'CANCELLED', properStatus: 'CANCELLED', consignment: undefined };
  Object.assign(order, { ...cancelled, cancelReason, cancelledAt: call.shop.now() } satisfies Partial<Order>);
}

export function cancel(call: Call, order: Order, reason: unknown): void {
  if (!isCancellable(order)) throw new Refusal('E141001', 'This order can no longer be cancelled');
  const cancelReason = fieldOptions(call, 'CANCEL_REASON').find(({ id }) => id === reason)?.id;
  if (!cancelReason) throw new Refusal('E150011', 'A cancellation needs one of the listed reasons');
  endOrder(call, order, cancelReason);
}
