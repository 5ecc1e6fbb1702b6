import { randomInt } from 'node:crypto';
import type { Call, Shopper } from '../call';
import { signedIn } from '../owner';
import type { Market } from '../shop/markets';
import { inMarket } from '../shop/markets';
import { type Product, products } from '../shop/products';
import { type Promotion, promotions } from '../shop/vouchers';
import { isLongCardHolder, type Member } from './members';

export const day = 86_400_000;

/** When it was used; at a till there is no order. */
export interface Use {
  at: number;
  orderCode?: string;
  /** The order is still to be paid. */
  isReserved?: boolean;
}

/** Anything that can be used once, until its end. */
export interface Ticket {
  code: string;
  starts: number;
  ends: number;
  used?: Use;
}

export interface Voucher extends Ticket {
  promotion: Promotion;
  /** In the market's money. */
  value: number;
}

export interface Reward extends Ticket {
  product: Product;
}

export interface StampEntry {
  campaign: string;
  /** Below zero when stamps were redeemed. */
  stamps: number;
  at: number;
  reference: string;
}

/** A member's rewards in one market. */
export interface Holdings {
  /** Of the codes in `shop/coupons.ts`. */
  coupons: Ticket[];
  vouchers: Voucher[];
  rewards: Reward[];
  stamps: StampEntry[];
  /** By the coupon's id: how often it was redeemed, and when the code that is being shown was opened. */
  storeCoupons: Map<number, { times: number; shownSince?: number }>;
  /** The completed missions, by their id. */
  missions: Map<string, { isClaimed: boolean; orderCode?: string }>;
}

export function statusOf({ used, ends }: Ticket, now: Date) {
  if (used) return used.isReserved ? 'RESERVED' : 'REDEEMED';
  return ends < now.getTime() ? 'EXPIRED' : 'READY';
}

/** A number that cannot be guessed. */
export const serialNumber = () => String(randomInt(1e11, 1e12));

export function createTicket(code: string, now: Date, days = 30): Ticket {
  const ends = now.getTime() + days * day;
  return { code, starts: Math.min(now.getTime(), ends - 30 * day), ends };
}

export function createVoucher(promotion: Promotion, market: Market, ticket: Ticket): Voucher {
  return { ...ticket, promotion, value: inMarket(market, promotion.off) };
}

/**
 * Everybody starts with free delivery. Everything else comes with the card and with time, so new members don't have it.
 */
function createHoldings(member: Member, market: Market, now: Date): Holdings {
  const { number, group } = member;
  const ago = (days: number) => now.getTime() - days * day;
  const own = (kind: string, at: number) => `${kind}-${number.slice(-4)}-${at}`;
  const voucher = (promotion: Promotion, at: number, days: number) =>
    createVoucher(promotion, market, createTicket(own('EV', at), now, days));
  const stamps = (campaign: string, count: number, days: number) => ({
    campaign,
    stamps: count,
    at: ago(days),
    reference: `S${40_210_000 - days * 137}`,
  });
  const withCard = <Thing>(things: Thing[]) => (isLongCardHolder(member) ? things : []);
  return {
    coupons: [
      createTicket('FREESHIP', now),
      ...withCard([
        createTicket('SUMMER22', now, -20),
        { ...createTicket('SPRING15', now, 5), used: { at: ago(19), orderCode: '40207397' } },
        { ...createTicket('WEEKEND20', now, 12), used: { at: ago(1), isReserved: true } },
      ]),
    ],
    vouchers: withCard([
      voucher(promotions.birthday, 1, 60),
      { ...voucher(promotions.thanks, 2, 10), used: { at: ago(12) } },
      voucher(promotions.newYear, 3, -8),
      voucher(promotions.smallCash, 4, 90),
      voucher(promotions.smallCash, 5, 90),
      voucher(promotions.largeCash, 6, 45),
      voucher(promotions.membersDay, 7, 6),
    ]),
    rewards: withCard(products.filter(({ traits }) => traits.points).slice(0, 3)).map((product, at) => ({
      ...createTicket(own('RW', at + 1), now, at === 2 ? -4 : 25),
      used: at === 1 ? { at: ago(3) } : undefined,
      product,
    })),
    stamps: withCard([
      stamps('TOWELS', 8, 58),
      stamps('TOWELS', 5, 33),
      stamps('TOWELS', -10, 24),
      stamps('TRAVEL', 4, 19),
      stamps('TRAVEL', 3, 12),
      // More than a page of history.
      ...Array.from({ length: 14 }, (_, week) => stamps('MUGS', 1 + (week % 3), 80 - 6 * week)),
      stamps('MUGS', -20, 1),
      stamps('UMBRELLA', 2, 70),
    ]),
    storeCoupons: new Map(group === 'elite' ? [[7001, { times: 1 }]] : []),
    missions: new Map([['sign-in', { isClaimed: false }]]),
  };
}

/** Created on first access. */
export function holdingsOf(call: Shopper, member = signedIn(call)): Holdings {
  const { shop, market } = call;
  const key = `${member.uid} ${market.id}`;
  const holdings = shop.holdings.get(key) ?? createHoldings(member, market, shop.now());
  shop.holdings.set(key, holdings);
  return holdings;
}

/** The member's ticket for a coupon. Guests hold none. */
export const heldTicket = (call: Call, { code }: Pick<Ticket, 'code'>): Ticket | undefined =>
  call.member && holdingsOf(call).coupons.find((ticket) => ticket.code === code);
