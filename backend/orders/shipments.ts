import type { Consignment, OrderedEntryWsDTO, OrderRecord } from '@/records/order';
import type { Call } from '../call';
import type { Order } from '../state/orders';

/** The issuers of the shop's vouchers. */
const ISSUER = 'V01';
const CARRIER = 'Swiftline';

/** Where an order's vouchers are downloaded. */
export const voucherAddress = ({ code }: Order['cart']): string => `/receipts/DownloadAllImage?number=${code}`;

/** In an order a voucher counts as sent by its issuer. */
function orderedEntry(entry: OrderedEntryWsDTO): OrderedEntryWsDTO {
  if (!entry.product?.ovraIsVirtualProduct) return entry.isSDD ? { ...entry, carrierName: CARRIER } : entry;
  return { ...entry, isSDD: true, product: { ...entry.product, supplierCode: ISSUER } };
}

/** Suppliers report less than the chain's own warehouse. */
function supplierStatus({ steps }: Order, code: string): string {
  if (steps === 5 || code === ISSUER) return 'DELIVERY_CONFIRM';
  return steps >= 3 ? 'SHIPPED' : 'WAITING';
}

/** The lines of an order, and once it is paid one shipment for the chain's and one for each supplier's. */
export function shipmentFields({ origin }: Call, order: Order, record: OrderRecord): Partial<OrderRecord> {
  const { cart, consignment: status, steps } = order;
  const entries = (record.entries ?? []).map(orderedEntry);
  const senderOf = ({ isSDD, product }: OrderedEntryWsDTO) => (isSDD && product?.supplierCode) || '';
  const senders = status ? [...new Set(entries.map(senderOf))].sort() : [];
  const consignments = senders.map((code): Consignment => {
    const own = entries.filter((entry) => senderOf(entry) === code);
    const trackingID = steps >= 3 && code !== ISSUER ? `TRK${cart.code}${code}` : undefined;
    return {
      status: code ? supplierStatus(order, code) : status,
      ...(code && { supplierCode: code, supplierName: own[0]?.product?.supplierName }),
      trackingID,
      trackingUrl: trackingID && `${origin}/tracking/${trackingID}?steps=${steps}`,
      shippingDate: record.shippedDate,
      extractTime: record.extractTime ?? record.paidDate,
      readyForPickUpDate: record.arrivalDate,
      entries: own.map((orderEntry) => ({
        orderEntry,
        quantity: orderEntry.quantity,
        shippedQuantity: steps >= 3 ? orderEntry.quantity : 0,
      })),
    };
  });
  const isAllVirtual = entries.length > 0 && entries.every((entry) => senderOf(entry) === ISSUER);
  const vouchers = { key: ISSUER, value: voucherAddress(cart) };
  return {
    entries,
    consignments,
    consignmentStatus: status,
    virtualProductCartType: isAllVirtual ? 'VIRTUAL_PRODUCT_ONLY' : 'NON_VIRTUAL_PRODUCT',
    virtualProductPDFDataList: senders.includes(ISSUER) ? { entry: [vouchers] } : undefined,
  };
}
