import type { MarketId } from '@/config/markets';

export type { MarketId } from '@/config/markets';

export interface Market {
  id: MarketId;
  country: string;
  currency: string;
  /** Before and after the amount: the currency sign. */
  signs: readonly [string, string];
  decimals: 0 | 2;
  thousands: ',' | '.';
  /** The exchange rate of a Hong Kong dollar. */
  rate: number;
  /** Prices end just below a multiple of this: 89.90, 299, 89.000. */
  step: number;
  below: number;
  dialCode: string;
  /** In Hong Kong dollars, as all amounts of the tables are. */
  freeDelivery: number;
  deliveryFee: number;
  express: boolean;
}

type Row = [
  country: string,
  currency: string,
  before: string,
  after: string,
  decimals: 0 | 2,
  rate: number,
  step: number,
  below: number,
  dialCode: string,
  express: boolean,
];

/** A sign that stands apart from its amount stays with it at a line's end. */
const noBreakSpace = '\u00a0';

const rows: Record<MarketId, Row> = {
  tvyhk: ['HK', 'HKD', 'HK$', '', 2, 1, 1, 0.1, '852', true],
  tvytw: ['TW', 'TWD', '$', '', 0, 4, 10, 1, '886', false],
  tvysg: ['SG', 'SGD', 'S$', '', 2, 0.17, 1, 0.1, '65', true],
  tvymy: ['MY', 'MYR', `RM${noBreakSpace}`, '', 2, 0.56, 1, 0.1, '60', true],
  tvyth: ['TH', 'THB', '฿', '', 0, 4.4, 10, 1, '66', true],
  tvyph: ['PH', 'PHP', '₱', '', 2, 7.3, 10, 1, '63', true],
  tvyid: ['ID', 'IDR', 'Rp', '', 0, 2050, 1000, 100, '62', true],
  tvyvn: ['VN', 'VND', '', '₫', 0, 3200, 10000, 1000, '84', false],
};

const marketOf = (id: MarketId): Market => {
  const [country, currency, before, after, decimals, rate, step, below, dialCode, express] = rows[id];
  return {
    id,
    country,
    currency,
    signs: [before, after],
    decimals,
    thousands: currency === 'IDR' || currency === 'VND' ? '.' : ',',
    rate,
    step,
    below,
    dialCode,
    freeDelivery: 399,
    deliveryFee: 30,
    express,
  };
};

export const markets = Object.fromEntries((Object.keys(rows) as MarketId[]).map((id) => [id, marketOf(id)])) as Record<
  MarketId,
  Market
>;

export const isMarket = (id: string | undefined): id is MarketId => id !== undefined && Object.hasOwn(markets, id);

export interface Price {
  value: number;
  formattedValue: string;
  currencyIso: string;
}

/** A whole number with its digits in groups. */
export const grouped = (whole: number | string, { thousands }: Market): string =>
  String(whole).replace(/\B(?=(\d{3})+$)/g, thousands);

/** An amount of the market's own money. */
export function price(market: Market, value: number): Price {
  const factor = 10 ** market.decimals;
  const exact = Math.round(value * factor) / factor;
  const [whole = '0', cents] = Math.abs(exact).toFixed(market.decimals).split('.');
  const digits = grouped(whole, market) + (cents ? `.${cents}` : '');
  const [before, after] = market.signs;
  return {
    value: exact,
    formattedValue: `${exact < 0 ? '-' : ''}${before}${digits}${after}`,
    currencyIso: market.currency,
  };
}

/** A price of the tables as the market's shelf price. */
export function shelfPrice(market: Market, hkd: number): number {
  const steps = Math.max(1, Math.round((hkd * market.rate) / market.step));
  return Math.round((steps * market.step - market.below) * 100) / 100;
}
