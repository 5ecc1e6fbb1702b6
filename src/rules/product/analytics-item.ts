import { DateUtils } from '@/basics/date-utils';
import { appName } from '@/platform/app-info';
import type { ProductWsDTO } from '@/records/product';
import { getPDPCode } from './codes';
import { getCategoryNameByLevel, getPDPProductName, notSet } from './identity';
import { commercePrice } from './record-kind';

const none = {
  productName: '',
  productId: '',
  affiliation: '',
  productPrice: 0,
  oldPrice: 0,
  currency: '',
  isGwp: false,
  discount: 0,
  item_brand: '',
  item_variant: '',
  item_category: '',
  item_category2: '',
  item_category3: '',
  item_list_id: '',
  item_list_name: '',
  promotion_id: '',
  promotion_name: '',
  inno_item_type: '',
};

/** A product in shopping events. */
export type ProductAnalyticsItem = typeof none;

/** The start of a promotion in the format of promotion names. */
export const formatTimeEventLog = (date: string | undefined): string =>
  DateUtils.convertDateToNewFormat(date, 'YYYYMMDD');

function pricesOf(product: ProductWsDTO) {
  const record = product.ovraPrice ?? product.ovraOldPrice ?? commercePrice(product);
  const currency = record?.currencyIso ?? '';
  if (product.isTintly) {
    const shown = Number.parseFloat(String(product.price ?? '').replace(/[^\d.]/g, '')) || 0;
    return { productPrice: shown, oldPrice: shown, currency };
  }
  const oldPrice = record?.value ?? 0;
  const markdown = oldPrice === 0 ? undefined : product.ovraMarkDownPrice?.value;
  return { productPrice: markdown ?? oldPrice, oldPrice, currency };
}

/** The amount by which the product is marked down. */
export function getProductDiscount(product: ProductWsDTO | null | undefined): number {
  const { oldPrice, productPrice } = pricesOf(product ?? {});
  return oldPrice > productPrice ? Math.round((oldPrice - productPrice) * 100) / 100 : 0;
}

export function getAnalyticsParameters(
  product: ProductWsDTO | null | undefined,
  listId?: string,
  listName?: string,
): ProductAnalyticsItem {
  if (!product) return { ...none };
  const { promotionFirstTag, promotionFirstTagStartDate, categoryNameLevels } = product;
  const promotion =
    promotionFirstTag && promotionFirstTagStartDate
      ? `${formatTimeEventLog(promotionFirstTagStartDate)}_${promotionFirstTag}`
      : notSet;
  return {
    productName: getPDPProductName(product).slice(0, 100),
    productId: getPDPCode(product),
    affiliation: appName(),
    ...pricesOf(product),
    isGwp: product.isFreeGift ?? false,
    discount: getProductDiscount(product),
    item_brand: product.masterBrand?.name || notSet,
    item_variant: product.contentSizeUnit || notSet,
    item_category: getCategoryNameByLevel(categoryNameLevels, 1),
    item_category2: getCategoryNameByLevel(categoryNameLevels, 2),
    item_category3: getCategoryNameByLevel(categoryNameLevels, 3),
    item_list_id: listId || notSet,
    item_list_name: listName || notSet,
    promotion_id: promotion,
    promotion_name: promotion,
    inno_item_type: product.innoItemType || notSet,
  };
}
