import { I18n } from '@/config/language/i18n';
import type { OrderRecord } from '@/records/order';
import { lineKind, orderKind } from '@/rules/kinds';
import { ProductUtils } from '@/rules/product/product-utils';

/** What a member is asked before an order is cancelled. With a subscription more ends than the order. */
export function cancelQuestion(order: OrderRecord): string {
  const subscribed = (order.entries ?? []).filter((entry) => lineKind(entry, order) === 'subscription');
  if (subscribed.length === 0) return I18n.translate('cancelOrder_confirm_promptMessage');
  const names = subscribed.map(({ product }) => ProductUtils.getPDPProductName(product)).join(', ');
  const isMaster = orderKind(order) === 'subscription';
  return I18n.translate(isMaster ? 'cancelOrder_confirm_subscription' : 'cancelOrder_confirm_firstDelivery', { names });
}
