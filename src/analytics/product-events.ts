import { marketFacts } from '@/config/market-facts';
import type { OrderEntryWsDTO } from '@/records/cart';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { sendEventLogToHaOrFa, shoppingEvent } from './event-dispatch';
import {
  type AnalyticsItem,
  amount,
  appAffiliation,
  fullFields,
  joined,
  listFields,
  productFields,
} from './event-items';
import { FaEventName } from './fa-event-name';
import { HmsEventLog } from './hms-event-log';
import { getInnovation, isFromInnovationPage } from './innovation-pages';

type Text = string | undefined;

const notSet = 'not set';

const viewItem = shoppingEvent(
  FaEventName.VIEW_ITEM,
  FaEventName.VIEW_ITEM_EXPRESS,
  HmsEventLog.sendViewProductEventLog,
);
const addToCart = shoppingEvent(
  FaEventName.ADD_TO_CART,
  FaEventName.ADD_TO_CART_EXPRESS,
  HmsEventLog.sendAddToCartEventLog,
);
const addToWishList = shoppingEvent(
  FaEventName.ADD_TO_WISH_LIST,
  FaEventName.ADD_TO_WISHLIST_EXPRESS,
  HmsEventLog.sendAddToWishlistEventLog,
);
const removeFromCart = shoppingEvent(FaEventName.REMOVE_FROM_CART, FaEventName.REMOVE_FROM_CART_EXPRESS);
const notifyMe = shoppingEvent(FaEventName.NOTIFY_ME, FaEventName.NOTIFY_ME_EXPRESS);

const detail = ({ productId, productName }: AnalyticsItem) => `${productId}|${productName}`;

/** Units of a product that were added to the bag. Reports distinguish numbers from texts. */
export interface AddToCartEvent {
  item: AnalyticsItem;
  isExpress: boolean;
  /** The price of all added units. */
  value: unknown;
  quantity: number | string;
  /** The product's id, if nothing else is given. */
  eventLabel?: string;
  /** The quantity, if nothing else is given. */
  eventValue?: number | string;
  isFlashSale?: boolean;
}

/** A product that was opened from a list of promotions is attributed to the promotion, not to the list. */
function whereMet({ item_list_id, item_list_name }: AnalyticsItem) {
  const list = { item_list_id: notSet, item_list_name: notSet };
  const promotion = { promotion_id: notSet, promotion_name: notSet };
  if (!item_list_name) return { list, promotion };
  return item_list_name.includes('promo')
    ? { list, promotion: { promotion_id: item_list_id, promotion_name: item_list_name } }
    : { list: { item_list_id, item_list_name }, promotion };
}

/** What a shopper does with one product. */
export const productEvents = {
  /** The currency of the market. */
  currencyConverter: (): string => marketFacts().currency,

  sendViewContentEventLog(
    isExpress: boolean,
    item: AnalyticsItem,
    item_brand?: string,
    previous_page?: string,
    item_list_name?: string,
    listId?: string,
  ): Promise<void> {
    const { list, promotion } = whereMet(item);
    const isInnovation = isFromInnovationPage(previous_page);
    const entry = {
      ...productFields(item),
      ...appAffiliation(),
      price: item.productOriginalPrice,
      item_brand,
      item_category: item.item_category || notSet,
      item_category2: item.item_category2 || notSet,
      item_category3: item.item_category3 || notSet,
      item_category4: item.inno_item_type,
      ...promotion,
    };
    return viewItem(isExpress, {
      currency: item.currency,
      value: item.item_selling_price,
      items: [entry],
      item_detail: detail(item),
      item_brand,
      previous_page,
      item_list_id: listId || (isInnovation ? 'Innovation' : list.item_list_id),
      item_list_name: item_list_name || (isInnovation ? getInnovation(previous_page) : list.item_list_name),
    });
  },

  sendAddToCartEventLog: ({
    item,
    isExpress,
    value,
    quantity,
    eventLabel = item.productId,
    eventValue = quantity,
    isFlashSale = false,
  }: AddToCartEvent): Promise<void> =>
    addToCart(isExpress, {
      currency: item.currency,
      value: amount(value),
      items: [{ ...fullFields(item), quantity }],
      eventCategory: 'Checkout',
      eventAction: 'AddToBasketEvent',
      eventLabel,
      eventValue,
      item_detail: detail(item),
      item_quantity: quantity,
      flash_sale: isFlashSale,
    }),

  sendAddToWishEventLog: (
    isExpress: boolean,
    quantity: number | string | undefined,
    _categoryName: Text,
    item: AnalyticsItem,
  ): Promise<void> =>
    addToWishList(isExpress, {
      currency: item.currency,
      value: amount(Number(quantity) * Number(item.productPrice)),
      items: [
        {
          ...productFields(item),
          ...appAffiliation(),
          item_category4: item.inno_item_type,
          ...listFields(item),
          quantity: quantity || 1,
        },
      ],
    }),

  sendRemoveFromCartEventLog: (
    isExpress: boolean,
    item: AnalyticsItem,
    entry: Pick<OrderEntryWsDTO, 'quantity'> | undefined,
    quantity?: number | string,
  ): Promise<void> =>
    removeFromCart(isExpress, {
      currency: item.currency,
      value: amount(Number(entry?.quantity) * Number(item.productPrice)),
      items: [{ ...fullFields(item), product_name: item.productName, product_id: item.productId, quantity }],
      eventCategory: 'Checkout',
      eventAction: 'RemoveFromBasketEvent',
      eventLabel: item.productId ?? '',
      eventValue: String(entry?.quantity ?? 0),
    }),

  /** The event's name identifies the shop: standard or express. */
  sendDeleteFormWishListEventLog: (eventName: string, item: AnalyticsItem): Promise<void> =>
    sendEventLogToHaOrFa(eventName, { currency: item.currency, items: [{ ...fullFields(item), quantity: 1 }] }),

  sendAddToNotifyEventLog: (isExpress: boolean, item: AnalyticsItem): Promise<void> =>
    notifyMe(isExpress, {
      item_name: item.productName,
      price: item.productPrice,
      item_id: item.productId,
      quantity: '1',
      currency: item.currency,
      item_category: item.category,
    }),

  sendSelectItemEventLog(item: AnalyticsItem, index: number, listId?: string, listName?: string): Promise<void> {
    const list = { item_list_id: listId || notSet, item_list_name: listName || notSet };
    return sendEventLogToHaOrFa(FaEventName.SELECT_ITEM, {
      eventAction: FaEventName.SELECT_ITEM,
      ...list,
      items: [{ ...productFields(item), ...list, index }],
    });
  },

  /** The products of the skin analysis' routine have fewer fields. */
  sendGlowscanRoutineItemEventLog(
    eventName: string,
    item: { item_name?: string; item_id?: string; item_brand?: string; price?: number | string; quantity?: number },
    listId?: string,
    listName?: string,
  ): Promise<void> {
    const list = { item_list_id: listId || notSet, item_list_name: listName || notSet };
    return sendEventLogToHaOrFa(eventName, { eventAction: eventName, ...list, items: [{ ...item, ...list }] });
  },

  sendFlashSaleRemindItemEventLog(product: ProductWsDTO): Promise<void> {
    const { productId, productName, productPrice, currency } = ProductUtils.getAnalyticsParameters(product);
    return sendEventLogToHaOrFa(FaEventName.FS_REMIND_ITEM, {
      eventCategory: 'Interaction',
      eventAction: FaEventName.FS_REMIND_ITEM,
      eventLabel: productId,
      value: productPrice,
      currency,
      items: [
        {
          item_name: productName,
          item_id: productId,
          item_brand: ProductUtils.getPDPBrandName(product),
          item_category: ProductUtils.getCategoryName(product),
          quantity: 1,
          price: productPrice,
        },
      ],
    });
  },

  /** The `items` of an event about a whole list. */
  getItemsForFAListEventLog: (products: ProductWsDTO[] | undefined, _eventName?: string) =>
    (products ?? []).map((product, index) => ({ ...fullFields(ProductUtils.getAnalyticsParameters(product)), index })),

  sendUseCouponEventLog: (coupons: { id?: number | string; title?: string }[]): Promise<void> =>
    sendEventLogToHaOrFa(FaEventName.USED_COUPON, {
      couponID: joined(coupons.map(({ id }) => id)),
      couponName: joined(coupons.map(({ title }) => title)),
    }),

  // No screen uses these yet.
  isFromInnovationPage,
  getInnovation,
};
