import { I18n } from '@/config/language/i18n';
import { listed } from '@/config/language/punctuation';
import type { OrderRecord } from '@/records/order';
import { lineKind, type OrderKind, orderKind } from '@/rules/kinds';
import { ProductUtils } from '@/rules/product/product-utils';

const ofSubscriptions: Partial<Record<OrderKind, string>> = {
  subscription: 'cancelOrder_confirm_subscription',
  subscriptionDelivery: 'cancelOrder_confirm_delivery',
};

/** What a member is asked before an order is cancelled. With a subscription more may end than the order. */
export function cancelQuestion(order: OrderRecord): string {
  const subscribed = (order.entries ?? []).filter((entry) => lineKind(entry, order) === 'subscription');
  if (subscribed.length === 0) return I18n.translate('cancelOrder_confirm_promptMessage');
  const names = listed(subscribed.map(({ product }) => ProductUtils.getPDPProductName(product)));
  // Any other order with a subscription is its first delivery.
  return I18n.translate(ofSubscriptions[orderKind(order)] ?? 'cancelOrder_confirm_firstDelivery', { names });
}
