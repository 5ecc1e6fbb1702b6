import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import type { OrderRecord } from '@/records/order';
import { getAddressDisplay } from '@/rules/bag/addresses';
import { getCurrentDeliveryMode, isExpressDeliveryMethod } from '@/rules/bag/delivery-class';
import { getInvoiceDisplay } from '@/rules/bag/delivery-names';
import { formattedEstimatedDeliveryTime } from '@/rules/bag/delivery-times';
import { getTaxPrice, getTaxType, getTaxValue } from '@/rules/bag/totals';
import { orderAllows } from '@/rules/kinds';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { currentStore } from '@/store/current-store';

export type Fact = [label: string, value: string | undefined];

const label = (name: string, values?: Record<string, string>) =>
  I18n.translate(`checkout_thankyou_label_${name}`, values);

/** Points, vouchers or stored-value cards covered the whole amount: the order's payment method was not charged. */
export const isCovered = (order: OrderRecord): boolean => order.amountToPay?.value === 0;

export function paymentMethodOf(order: OrderRecord): string {
  if (isCovered(order)) return I18n.translate('checkout_main_label_nothingToPay');
  return `${Order.getOrderPaymentMethod(order) ?? ''}${Order.getOrderPaymentCreditCardLast4Digits(order)}`.trim();
}

/** When the chain's own parcel arrives. */
export function estimatedWindow(order: OrderRecord): string {
  const { startDate, endDate } = order.estimatedDeliveryTime ?? {};
  const isShown = BuConfigFlags.isEnableDisplayEstimatedDelivery() && !isExpressDeliveryMethod(order.deliveryMode);
  if (!isShown || !startDate) return '';
  const language = currentStore.state()?.store.language;
  return formattedEstimatedDeliveryTime(startDate, endDate, order, currentStore.region(), language).trim();
}

/** When the chain's own parcel arrives, and each supplier's. */
export function arrivalsOf(order: OrderRecord): Fact[] {
  if (!orderAllows(order, 'ship')) return [];
  const suppliers = (order.consignmentDeliveries ?? []).filter(({ supplier }) => supplier?.name);
  return [
    [I18n.translate('orderHistory_detail_label_deliveryByTolvary'), estimatedWindow(order)],
    ...suppliers.map(
      ({ supplier, estimatedDeliveryTime: days }): Fact => [supplier?.name ?? '', days && label('days', { R1: days })],
    ),
  ];
}

function addressOf(order: OrderRecord): string {
  const isVirtual = order.virtualProductCartType === Order.OrderHistoryCartType.VIRTUAL_PRODUCT_ONLY;
  if (isVirtual && BuConfigFlags.isEnableVirtualProductSelling()) {
    return I18n.translate('checkout_thankyou_deliveryAddress_virtual_product');
  }
  const usesHomeDelivery = ['HD', 'XBORDER_HD'].includes(getCurrentDeliveryMode(order));
  const store = usesHomeDelivery ? undefined : order.pickupStore;
  const address = store ? store.address : order.deliveryAddress;
  const lines = getAddressDisplay(address, false, BuConfigFlags.shouldShowMobilePrefix());
  return [store?.displayName, lines].filter(Boolean).join('\n');
}

/** The recipient of the order, and the address. */
export function recipientOf(order: OrderRecord): Fact[] {
  const toStore = getCurrentDeliveryMode(order) === 'cvs';
  const toLocker = order.deliveryZone?.code === 'sf' && marketFacts().hasLockers;
  const invoice = marketFacts().hasInvoiceChoice ? getInvoiceDisplay(order) : '';
  return [
    [label('recipient'), Order.getOrderInvoiceRecipent(order)],
    [toStore ? '' : label('mobileNumber'), Order.getOrderMobileNumber(order)],
    [toStore ? '' : label(toLocker ? 'sf_deliveryAddress' : 'deliveryAddress'), addressOf(order)],
    [I18n.translate('orderHistory_detail_label_invoiceMethod'), invoice],
  ];
}

/** "9% GST included: S$4.10" */
export function taxLineOf(order: OrderRecord): string {
  const [rate, name] = [getTaxValue(order), getTaxType()];
  if (!BuConfigFlags.isShowOrderSummaryTax() || !rate || !name) return '';
  return `${rate}% ${name}${label('gstInclusive')}${getTaxPrice(order) ?? ''}`;
}
