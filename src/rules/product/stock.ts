import { I18n } from '@/config/language/i18n';
import type { FlashSalePriceRecord, ProductWsDTO } from '@/records/product';
import { MemberSession } from '@/session/member-session';
import { type AnyProduct, asText, isAlgoliaProductWsDTO } from './record-kind';

const lower = (status: unknown) => String(status ?? '').toLowerCase();
const outOfStock = ['outofstock', 'approved'];

/**
 * Whether the product's own status is one of these, or else that of the current variant; a missing status counts as a
 * match.
 */
function hasStatus(product: ProductWsDTO, statuses: string[]): boolean {
  if (!product.stock) return false;
  const status = product.stock.stockLevelStatus || product.baseOptions?.[0]?.selected?.stock?.stockLevelStatus;
  return status ? statuses.includes(lower(status)) : true;
}

/** `store1|inStock,store2|outOfStock` */
function isOutOfStockInStore(warehouse: string | undefined, storeCode: string): boolean {
  const entry = asText(warehouse)
    .split(',')
    .find((text) => text.split('|')[0] === storeCode);
  return entry ? entry.split('|')[1] === 'outOfStock' : true;
}

/** Not available: online, or for a search result in one store. */
export function isOutOfStock(product: AnyProduct, byStore = false, storeCode = ''): boolean {
  if (!product) return false;
  if (!isAlgoliaProductWsDTO(product)) return hasStatus(product, outOfStock);
  return byStore ? isOutOfStockInStore(product.ccWarehouse, storeCode) : product.availability !== 'In Stock';
}

export const isBackInStock = (product: ProductWsDTO | null | undefined): boolean =>
  hasStatus(product ?? {}, ['backinstock']);

export const isLowOfStock = (product: ProductWsDTO | null | undefined): boolean =>
  ['lowstock', 'lowinstock'].includes(lower(product?.stock?.stockLevelStatus));

/** A store's own status. */
export const isInStock = (status: string | undefined): boolean =>
  ['instock', 'lowstock', 'lowinstock', 'backinstock'].includes(lower(status));

const red = '#D0021B';
const green = '#08DB28';
const amber = '#F9BB41';
const labels: Record<string, [key: string, color: string]> = {
  lowinstock: ['pdp_label_lowInStock', amber],
  lowstock: ['pdp_label_lowInStock', amber],
  outofstock: ['pdp_label_oos', red],
  approved: ['pdp_label_oos', red],
  backinstock: ['pdp_label_inStock', green],
  instock: ['pdp_label_inStock', green],
  notavailable: ['pdp_label_notAvailable', red],
};
const unknown = ['pdp_label_notAvailable', '#000000'] as const;

export const getStockLabel = (status: unknown): string => I18n.translate((labels[lower(status)] ?? unknown)[0]);
export const getStockLabelColorCode = (status: unknown): string => (labels[lower(status)] ?? unknown)[1];

const orderLimit = (product: ProductWsDTO | null | undefined) =>
  product?.ovraMaxOrderQuantity ?? product?.maxOrderQuantity ?? undefined;
/** Some backends send a negative quota. Null means that the sale is over: the usual price has no quota. */
const quotaOf = (sale: FlashSalePriceRecord | null | undefined) =>
  sale?.remainingQuota == null ? undefined : Math.abs(sale.remainingQuota);

/** The most units that one order may contain; undefined if there is no limit. */
export function quantityLimit(
  product: ProductWsDTO | null | undefined,
  sale?: FlashSalePriceRecord | null,
): number | undefined {
  const limits = [orderLimit(product), quotaOf(sale)].filter((limit) => limit !== undefined);
  return limits.length ? Math.min(...limits) : undefined;
}

/** The same, with 0 for a product without a limit. */
export const getStockLevel = (product: ProductWsDTO | null | undefined, sale?: FlashSalePriceRecord | null): number =>
  quantityLimit(product, sale) ?? 0;

/** Why no more units can be added: the flash sale's quota, or the limit of an order. */
export function getMaximumQtyReachedToolTipsMessage(
  product: ProductWsDTO | null | undefined,
  sale?: FlashSalePriceRecord | null,
): string {
  const limit = orderLimit(product);
  const quota = quotaOf(sale);
  const quotaBinds = limit === undefined ? quota === undefined : quota !== undefined && quota <= limit;
  return I18n.translate(
    sale && quotaBinds
      ? 'flash_sales_pdp_label_max_quantity_reached'
      : 'orderHistory_detail_label_max_quantity_reached',
  );
}

/** The member's lists, by product code. */
export interface PersonalLists {
  wishlistProductCodeList?: string[];
  productInterestsProductCodeList?: string[];
}

export function updateProductPersonalizedStatus(lists: PersonalLists | null | undefined, code: string) {
  const holds = (list?: string[]) => MemberSession.isLogin() && Boolean(list?.includes(code));
  return {
    isHeart: holds(lists?.wishlistProductCodeList),
    isNotify: holds(lists?.productInterestsProductCodeList),
  };
}

export const getProductWishListResult = (lists: PersonalLists | null | undefined, code: string): boolean =>
  updateProductPersonalizedStatus(lists, code).isHeart;
