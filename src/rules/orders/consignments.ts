import { marketFacts } from '@/config/market-facts';
import type { Consignment, ConsignmentEntry, OrderedEntryWsDTO } from '@/records/order';
import { currentStore } from '@/store/current-store';

export type Shipment = Consignment | null | undefined;
export type Lines = OrderedEntryWsDTO[] | null | undefined;

const matchedEntries = (consignment: Shipment, entries: Lines): ConsignmentEntry[] =>
  (entries ?? []).flatMap(({ product }) =>
    (consignment?.entries ?? []).filter(({ orderEntry }) => orderEntry?.product?.code === product?.code),
  );

/** The lines that a shipment contains. Never an empty list, so that a test of all of them fails when there are none. */
export function getSplitConsignmentEntry(consignment: Shipment, entries: Lines): (ConsignmentEntry | '')[] {
  const matched = matchedEntries(consignment, entries);
  return matched.length > 0 ? matched : [''];
}

const all = (consignment: Shipment, entries: Lines, test: (entry: ConsignmentEntry) => boolean) =>
  getSplitConsignmentEntry(consignment, entries).every((entry) => entry !== '' && test(entry));

export const isAllFromSuppliers = (consignment: Shipment, entries: Lines): boolean =>
  all(consignment, entries, ({ orderEntry }) => orderEntry?.isSDD === true);

/** A supplier takes care of the shipment. */
export const isSupplierHandled = (consignment: Shipment, entries: Lines): boolean =>
  Boolean(consignment?.supplierCode) || isAllFromSuppliers(consignment, entries);

/** In some markets a supplier cancels by closing an empty shipment. */
export const isSupplierCancelled = (
  consignment: Shipment,
  entries: Lines,
  market: string = currentStore.region(),
): boolean =>
  Boolean(marketFacts(market).closesEmptyShipments) &&
  Boolean(consignment?.shippingDate) &&
  isAllFromSuppliers(consignment, entries) &&
  all(consignment, entries, ({ shippedQuantity }) => shippedQuantity === 0);

/** Only some units of the shipment have been sent. */
export function getOrderIsPartial(_consignment: Shipment, matched: (ConsignmentEntry | '')[] | undefined): boolean {
  const lines = (matched ?? []).filter((entry) => entry !== '');
  const sum = (units: (number | undefined)[]) => units.reduce<number>((total, count) => total + (count ?? 0), 0);
  const shipped = sum(lines.map(({ shippedQuantity }) => shippedQuantity));
  return shipped > 0 && shipped < sum(lines.map(({ quantity }) => quantity));
}

export const statusOf = (record: { status?: string } | null | undefined): string =>
  (record?.status ?? '').toUpperCase();
