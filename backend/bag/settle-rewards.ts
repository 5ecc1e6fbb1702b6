import type { Call } from '../call';
import { type GiftNote, issueGiftCard } from '../calls/wallet/e-gift-cards';
import { spendPerStamp, stampCampaigns } from '../shop/campaigns';
import { inMarket } from '../shop/markets';
import type { Cart } from '../state/carts';
import { createTicket, holdingsOf, serialNumber } from '../state/holdings';
import { totalsOf } from './totals';

/** Why an order can no longer be paid: its rewards may have been used, or its cards given away, since it was placed. */
export function spentMeanwhile(call: Call, cart: Cart): string | undefined {
  const { countedCodes, countedVouchers, cardPayments } = totalsOf(cart, call.market);
  const coupons = holdingsOf(call).coupons.filter(({ code }) => countedCodes.includes(code));
  if ([...coupons, ...countedVouchers].some(({ used }) => used)) return 'E120005';
  return cardPayments.some(({ card }) => card.owner !== cart.owner) ? 'E180013' : undefined;
}

/**
 * Applies a paid order to its member's rewards and balances. Call it once for each order, with its owner as
 * `call.member`.
 */
export function settleRewards(call: Call, cart: Cart): void {
  const holdings = holdingsOf(call);
  const totals = totalsOf(cart, call.market);
  const now = call.shop.now();
  const use = { at: now.getTime(), orderCode: cart.code };

  for (const ticket of holdings.coupons) if (totals.countedCodes.includes(ticket.code)) ticket.used = use;
  for (const voucher of totals.countedVouchers) voucher.used = use;
  for (const { card, amount } of totals.cardPayments) {
    card.transactions.push({ type: 'PAYMENT', amount: -amount, ...use });
  }

  const { purchase } = cart.notes;
  if (purchase?.kind === 'eGiftCard') {
    const note = cart.notes.orderData as GiftNote | undefined;
    issueGiftCard(call, purchase.amount, { ...note, message: note?.message ?? purchase.message });
  }
  if (cart.usage === 'REDEMPTION') {
    const units = cart.lines.flatMap(({ variant, quantity }) => Array.from({ length: quantity }, () => variant));
    holdings.rewards.unshift(...units.map(({ product }) => ({ ...createTicket(serialNumber(), now), product })));
    return;
  }
  if (cart.lines.length === 0 || !call.member?.number) return;

  const stamps = Math.floor(totals.subTotal / inMarket(call.market, spendPerStamp));
  for (const { code, earnDays } of stampCampaigns) {
    if (stamps > 0 && earnDays >= 0) holdings.stamps.push({ campaign: code, stamps, at: use.at, reference: cart.code });
  }
  if (!holdings.missions.has('first-order')) {
    holdings.missions.set('first-order', { isClaimed: false, orderCode: cart.code });
  }
}
