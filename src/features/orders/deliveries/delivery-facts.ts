import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { StaticContentLookup } from '@/config/language/static-content-lookup';
import { marketFacts } from '@/config/market-facts';
import type { OrderRecord } from '@/records/order';
import { isCollected } from '@/rules/orders/delivery-kind';
import type { Fact } from '@/rules/orders/order-facts';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { isWebAddress } from '@/ui/html/links';
import type { Delivery, DeliveryLine } from './deliveries';

const label = (name: string, values?: Record<string, string>) =>
  I18n.translate(`orderHistory_detail_label_${name}`, values);

/** Who delivers. */
export function titleOf({ kind, supplierName }: Delivery): string {
  if (kind === 'own') return label('deliveryByTolvary');
  if (kind === 'supplier') return supplierName || label('supplierDirectDelivery');
  const title = MessageCatalogue.getMessage('ORDERHISTORY_LABEL_VIRTUAL_PRODUCT_SECTION_TITLE') || '{Supplier}';
  return title.replace('{Supplier}', () => supplierName || label('redeemAtSupplier'));
}

/** The parcel's number after its label. Undefined while it has none. */
export function deliveryNumberOf({ kind, consignment }: Delivery, { entry }: DeliveryLine): Fact | undefined {
  const number = consignment?.trackingID;
  if (!number) return undefined;
  if (kind !== 'supplier' || !BuConfigFlags.isEnableSplitConsignment()) return [label('deliveryNo'), number];
  return entry.carrierName ? [label('deliveryNo_with_carrierName', { R1: entry.carrierName }), number] : undefined;
}

const webAddress = (address: string | undefined) => (address && isWebAddress(address) ? address : undefined);

/** The carrier's page, for parcels with tracking in this market. */
export function trackingLinkOf(order: OrderRecord, { kind, consignment }: Delivery): string | undefined {
  const { followedDeliveries } = marketFacts();
  const isFollowed =
    followedDeliveries === 'to lockers'
      ? order.deliveryZone?.code === 'sf'
      : !isCollected(order) && !(followedDeliveries === 'by the chain' && kind === 'supplier');
  return isFollowed && order.shippedDate ? webAddress(consignment?.trackingUrl) : undefined;
}

export function voucherLinkOf(order: OrderRecord, { kind, supplierCode = '' }: Delivery): string | undefined {
  const path = order.virtualProductPDFDataList?.entry?.findLast(({ key }) => key === supplierCode)?.value;
  return kind === 'virtual' && path ? webAddress(BuConfigFlags.getHybrisMediaDomain() + path) : undefined;
}

/** The slip of an order that is still to be paid at a bank. */
export function paymentSlipOf(order: OrderRecord): string | undefined {
  const address = order.bankTransferInfo && StaticContentLookup.find('ORDER_STATUS_PENDING_MESSAGE_DETAILS_LABEL');
  return address ? webAddress(address + Order.getOrderBillPaymentPdfUrl(order)) : undefined;
}
