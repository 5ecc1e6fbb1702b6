import { formatMoney, toFormattedValue } from '@/rules/product/currency';

/** One end of a price range, without decimals. Where no currency sign precedes prices, the market's follows them. */
export const boundText = (amount: number, priceHeader: string): string =>
  formatMoney(amount, priceHeader ? `${priceHeader}0` : toFormattedValue('0'));
