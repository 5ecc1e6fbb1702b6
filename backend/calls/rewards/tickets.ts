/*
 * Holds what coupons, vouchers and rewards share: texts in the caller's language, amounts in the
 * market's notation, the common record fields and the check before use. The record and the check
 * both take the status from statusOf and the shop's clock, so they agree on whether a ticket is
 * ready.
 */
import type { VoucherRecord } from '@/records/coupon';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import { inMarket } from '../../shop/markets';
import { isoTime } from '../../shop/prices';
import { rewardText } from '../../shop/reward-texts';
import { statusOf, type Ticket } from '../../state/holdings';

export const say = (call: Call, name: string, value?: string | number) => call.text(rewardText(name, value));

/** An amount of the tables as the market writes it. */
export const money = (call: Call, hkd: number) => call.price(inMarket(call.market, hkd)).formattedValue;

/**
 * A missing amount and 0 both read as "any order", since neither sets a minimum.
 */
export const minimumSpend = (call: Call, from?: number) =>
  from ? say(call, 'ordersFrom', money(call, from)) : say(call, 'anyOrder');

/** The common fields of coupons, vouchers and rewards. */
export function ticketRecord(call: Call, ticket: Ticket): VoucherRecord {
  const { code, starts, ends, used } = ticket;
  // An unused ticket has neither a start time nor an order; one used without an order code has the
  // time alone.
  return {
    code,
    voucherCode: code,
    activationCode: code,
    status: statusOf(ticket, call.shop.now()),
    startDate: isoTime(starts),
    endDate: isoTime(ends),
    terms: say(call, 'terms'),
    limitations: say(call, 'excluded'),
    redeemingStartTimeWithTimeZone: used && isoTime(used.at),
    order: used?.orderCode ? { displayCode: `${call.market.country}${used.orderCode}` } : undefined,
  };
}

/** The ticket, if it exists and can still be used. */
export function usable<Held extends Ticket>(call: Call, ticket: Held | undefined): Held {
  // The order decides the error: first an unknown code, then an expired ticket, then any other
  // status but READY, which is answered as used.
  if (!ticket) throw new Refusal('E120001', 'This code is not valid');
  const status = statusOf(ticket, call.shop.now());
  if (status === 'EXPIRED') throw new Refusal('E120003', 'This code has expired');
  if (status !== 'READY') throw new Refusal('E120005', 'This was used already');
  return ticket;
}
