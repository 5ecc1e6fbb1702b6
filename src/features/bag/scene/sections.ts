import type { CartValidationResult, CartWsDTO, DeliveryGroup, OrderEntryWsDTO } from '@/records/cart';
import {
  DeliverySectionType,
  getDeliveriesGroup,
  getProductListByDelivery,
  groupByVirtualProductSupplierList,
  isSupportSeparateSupplier,
} from '@/rules/bag/delivery-groups';
import { checkIsErrorEntry, getInsufficientProduct } from '@/rules/bag/error-entries';

/** One group of lines. Every line of a cart is in exactly one. */
export interface BagSection {
  key: string;
  type: DeliverySectionType;
  entries: OrderEntryWsDTO[];
  /** Who delivers and for what fee, in markets that show suppliers separately. */
  group?: DeliveryGroup;
  /** Of an error group: "RC_" and the backend's code. */
  errorCode?: string;
}

const { TYPE_ERROR_ENTRIES, TYPE_TOLVARY_DELIVERY, TYPE_SUPPLIER_DIRECT_DELIVERY, TYPE_VIRTUAL_PRODUCT_DELIVERY } =
  DeliverySectionType;

const SHORT_OF_STOCK = 'E110023';
/** Pre-orders together with subscriptions: the error refers to no line, because it concerns them all. */
const MIXED_KINDS = 'E191109';

function namedBy(code: string, entries: OrderEntryWsDTO[], validation: CartValidationResult): OrderEntryWsDTO[] {
  if (code === SHORT_OF_STOCK) return getInsufficientProduct(entries, validation);
  const numbers = (validation.errors ?? [])
    .filter(({ msgCode }) => msgCode === code)
    .flatMap(({ msgArgs }) => msgArgs?.entry ?? [])
    .filter(({ key }) => key === 'entryNumber')
    .map(({ value }) => String(value));
  if (code === MIXED_KINDS && numbers.length === 0) return entries;
  return entries.filter(({ entryNumber }) => numbers.includes(String(entryNumber)));
}

/** One group for each code. A line with several errors is under the first. */
function errorSections(cart: CartWsDTO, validation: CartValidationResult = {}): BagSection[] {
  const codes = new Set(validation?.errors?.flatMap(({ msgCode }) => msgCode ?? []));
  const placed: OrderEntryWsDTO[] = [];
  return [...codes].map((code) => {
    const entries: OrderEntryWsDTO[] = [];
    for (const entry of namedBy(code, cart.entries ?? [], validation)) {
      if (checkIsErrorEntry(entry, placed)) continue;
      placed.push(entry);
      entries.push(entry);
    }
    return { key: code, type: TYPE_ERROR_ENTRIES, errorCode: `RC_${code}`, entries };
  });
}

/** The groups of a bag in their order: errors, the chain's own delivery, suppliers, virtual products. */
export function sectionsOf(cart: CartWsDTO, validation?: CartValidationResult): BagSection[] {
  const errors = errorSections(cart, validation);
  const errorEntries = errors.flatMap(({ entries }) => entries);
  const groups = isSupportSeparateSupplier(cart) ? getDeliveriesGroup(cart) : undefined;
  const delivered = (type: DeliverySectionType, group?: DeliveryGroup): BagSection => ({
    key: `${type} ${group?.name ?? ''}`,
    type,
    group,
    entries: getProductListByDelivery({ type, cartResponse: cart, supplierName: group?.name }).filter(
      (entry) => !checkIsErrorEntry(entry, errorEntries),
    ),
  });
  const ownGroup = groups?.find(({ isSDD }) => !isSDD);
  const suppliers = groups ? groups.filter(({ isSDD }) => isSDD) : [undefined];
  const virtual = getProductListByDelivery({ type: TYPE_VIRTUAL_PRODUCT_DELIVERY, cartResponse: cart });
  return [
    ...errors,
    delivered(TYPE_TOLVARY_DELIVERY, ownGroup),
    ...suppliers.map((group) => delivered(TYPE_SUPPLIER_DIRECT_DELIVERY, group)),
    ...groupByVirtualProductSupplierList(virtual, errorEntries).map((entries) => ({
      key: `${TYPE_VIRTUAL_PRODUCT_DELIVERY} ${entries[0]?.product?.supplierName ?? ''}`,
      type: TYPE_VIRTUAL_PRODUCT_DELIVERY,
      entries,
    })),
  ].filter(({ entries }) => entries.length > 0);
}
