import type { Call } from '../call';
import { dayIn } from './prices';
import { type Promotion, promotions } from './vouchers';

/** Stamp campaigns, the category whose icon is their logo, and in how many days earning and redeeming end. */
export const stampCampaigns = [
  { code: 'TRAVEL', look: 'sun', logo: 'suncare', earnDays: 45, redeemDays: 60 },
  { code: 'TOWELS', look: 'family', logo: 'body', earnDays: -5, redeemDays: 9 },
  { code: 'MUGS', look: 'category-vitamins', logo: 'vitamins', earnDays: 6, redeemDays: 20 },
  { code: 'UMBRELLA', look: 'category-hair', logo: 'hair', earnDays: -40, redeemDays: -25 },
];

const day = 86_400_000;

/** The last second of the day that comes after so many others. In some markets it is an hour earlier. */
export const lastSecond = ({ shop, market }: Call, days: number) =>
  `${dayIn(market, shop.now().getTime() + days * day)}T15:59:59Z`;

/** The spending for one stamp, in Hong Kong dollars. */
export const spendPerStamp = 50;

export const missionCampaign = 'GET-STARTED';

/** In their order; each is locked until the previous one, `after`, is done. */
export const missions: { id: string; link: string; reward: Promotion; after?: string }[] = [
  { id: 'sign-in', link: 'ACCOUNT', reward: promotions.thanks },
  { id: 'first-order', link: 'CATEGORY', reward: promotions.newYear },
  { id: 'review', link: 'ACCOUNT', reward: promotions.thanks, after: 'first-order' },
];

/**
 * Coupons to show at a till: how often a member may use one, and whether it is only valid in the market's first store.
 */
export const storeCoupons = [
  { id: 7001, code: 'MASKS20', category: 'masks', percent: 20, limit: 1 },
  { id: 7002, code: 'VITAMINS15', category: 'vitamins', percent: 15, limit: 2 },
  { id: 7003, code: 'HAIR10', category: 'hair', percent: 10, limit: 1, isLocal: true },
];
