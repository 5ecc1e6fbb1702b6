import { formatMoney, toFormattedValue } from '@/rules/product/currency';

/** One end of a price range, without cents. Where no sign stands before prices, the market's stands behind them. */
export const boundText = (amount: number, priceHeader: string): string =>
  formatMoney(amount, priceHeader ? `${priceHeader}0` : toFormattedValue('0') || '0');
