import { appName } from '@/platform/app-info';
import type { CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import type { ProductWsDTO } from '@/records/product';
import { getSeparateOvraVouhcersTypes } from '@/rules/bag/deductions';
import type { ProductAnalyticsItem } from '@/rules/product/analytics-item';
import { ProductUtils } from '@/rules/product/product-utils';

/** A product as screens pass it to the senders; some add a field or two of their own. */
export interface AnalyticsItem extends Partial<ProductAnalyticsItem> {
  productOriginalPrice?: number | string;
  item_selling_price?: number | string;
  category?: string;
}

const longest = 100;
export const cut = (text: string): string => text.slice(0, longest);
export const joined = (values: (string | number | undefined)[]): string => cut(values.map((v) => v ?? '').join('|'));

/** Never NaN, which the services refuse. */
export const amount = (value: unknown): number => Number(value) || 0;

/** The product fields in an event's `items`. */
export const productFields = (item: AnalyticsItem) => ({
  item_id: item.productId,
  item_name: item.productName,
  affiliation: item.affiliation,
  currency: item.currency,
  discount: item.discount,
  item_brand: item.item_brand,
  item_variant: item.item_variant,
  item_category: item.item_category,
  item_category2: item.item_category2,
  item_category3: item.item_category3,
  price: item.productPrice,
});

export const listFields = (item: AnalyticsItem) => ({
  item_list_id: item.item_list_id,
  item_list_name: item.item_list_name,
});

/** All fields of an item except its quantity and position. */
export const fullFields = (item: AnalyticsItem) => ({
  ...productFields(item),
  item_category4: item.inno_item_type,
  ...listFields(item),
  promotion_id: item.promotion_id,
  promotion_name: item.promotion_name,
});

export const inBag = (product: ProductWsDTO | undefined): ProductAnalyticsItem =>
  ProductUtils.getAnalyticsParameters(product, 'cart', 'cart');

/** A line of a bag or an order. */
export const lineFields = ({ product, quantity, totalPrice }: OrderEntryWsDTO, index: number) => ({
  ...fullFields(inBag(product)),
  item_id: product?.code ?? '',
  quantity,
  price: totalPrice?.value,
  index,
});

/** The coupons on a cart or an order, and without any its promotion codes. */
export function couponText(cart: CartWsDTO | undefined): string {
  const { isCoupon, isPromotionCode } = getSeparateOvraVouhcersTypes(cart);
  return (isCoupon.length ? isCoupon : isPromotionCode).map(({ voucherCode }) => voucherCode).join('|');
}

export const appAffiliation = () => ({ affiliation: appName() });
