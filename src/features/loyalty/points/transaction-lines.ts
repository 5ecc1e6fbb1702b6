import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { PointTransaction } from '@/records/points';
import { priceText } from '@/rules/product/currency';
import { formatPoints } from '@/ui/text/format-points';

/** The labels and values of a transaction, its date first. */
export type TransactionLines = (transaction: PointTransaction) => [label: string, value: string][];

const text = (name: string) => I18n.translate(`myAccount_pointBalanceTransaction_label_${name}`);
const figure = (points?: number) => (typeof points === 'number' ? formatPoints(points) : '');

export const usualLines: TransactionLines = (one) => [
  [text('tradeDate'), formatDate(one.transactionDate) || '-'],
  [text('store'), one.storeName ?? ''],
  [text('totalPrice'), priceText(one.paymentAmount) ?? ''],
  [text('pointEarned'), figure(one.earnPoint)],
  [text('pointsRedeemed'), figure(one.redeemPoint)],
];

/** Hong Kong's programme has several suppliers, and gives points for reviews, which have no store. */
export const hongKongLines: TransactionLines = (one) => [
  [text('tradeDate'), formatDate(one.transactionDate, 'DD/MM/YYYY')],
  [text('supplier'), one.supplier ?? ''],
  [text('store'), one.storeName || text('product_review')],
  [text('totalPrice'), priceText(one.paymentAmount) ?? '0'],
  [text('pointEarned'), figure(one.earnPoint)],
  [text('pointsRedeemed'), figure(one.redeemPoint ?? 0)],
];
