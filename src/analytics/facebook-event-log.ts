import { facebookEvents, type SocialParameters } from '@/platform/facebook-events';
import type { CartWsDTO } from '@/records/cart';
import type { OrderRecord } from '@/records/order';
import { getCurrencyIso, getTotalItem } from '@/rules/bag/totals';
import { type AnalyticsItem, amount } from './event-items';
import { FacebookEventParam as Name } from './facebook-event-param';

type Cart = CartWsDTO | null | undefined;

const contentItem = (id = '', quantity: number | string = 1) =>
  Name.FB_EVENT_LOG_CONTENT_STRING.replace('{id}', () => id).replace('{quantity}', () => String(quantity));

const contentOf = (items: string[]) => (items.length ? `[${items.join(', ')}]` : '');

const productParameters = (item: AnalyticsItem, quantity?: string): SocialParameters => ({
  [Name.FB_PARAM_CONTENT_TYPE]: 'product',
  [Name.FB_PARAM_CONTENT_ID]: item.productId ?? '',
  [Name.FB_PARAM_CONTENT]: contentOf([contentItem(item.productId, quantity)]),
  [Name.FB_PARAM_CURRENCY]: item.currency ?? '',
});

/** A cart or an order with all its lines. */
export const bagParameters = (cart: Cart): SocialParameters => ({
  [Name.FB_PARAM_CONTENT_TYPE]: 'product',
  [Name.FB_PARAM_CONTENT]: contentOf(
    (cart?.entries ?? []).map(({ product, quantity }) => contentItem(product?.code, quantity)),
  ),
  [Name.FB_PARAM_CONTENT_ID]: cart?.code ?? '',
  [Name.FB_PARAM_NUM_ITEMS]: getTotalItem(cart),
});

const bagEvent = (name: string, cart: Cart) =>
  facebookEvents.logEvent(name, amount(cart?.amountToPay?.value), {
    ...bagParameters(cart),
    [Name.FB_PARAM_CURRENCY]: getCurrencyIso(cart),
  });

/** Shopping events for the social network's advertisements. */
export const FacebookEventLog = {
  sendViewContentEventLog: (item: AnalyticsItem): void =>
    facebookEvents.logEvent(Name.FB_APP_EVENT_NAME_VIEWED_CONTENT, amount(item.productPrice), productParameters(item)),

  /** `success` is 1 when something was found. */
  sendSearchEventLog: (term: string, success: 0 | 1, _results?: unknown[]): void =>
    facebookEvents.logEvent(Name.FB_APP_EVENT_NAME_SEARCHED, 0, {
      [Name.FB_PARAM_SEARCH_STRING]: term,
      [Name.FB_PARAM_SUCCESS]: success,
    }),

  sendAddToWishEventLog: (value: unknown, item: AnalyticsItem): void =>
    facebookEvents.logEvent(Name.FB_APP_EVENT_NAME_ADDED_TO_WISH_LIST, amount(value), productParameters(item)),

  sendAddToCartEventLog: (value: unknown, quantity: string, item: AnalyticsItem): void =>
    facebookEvents.logEvent(Name.FB_APP_EVENT_NAME_ADDED_TO_CART, amount(value), productParameters(item, quantity)),

  sendMyBagInitiatedCheckoutEventLog: (cart: Cart): void => bagEvent(Name.FB_APP_EVENT_NAME_INITIATED_CHECK_OUT, cart),

  sendCheckoutThankyouEventLog: (order: OrderRecord | null | undefined): void =>
    bagEvent(Name.FB_APP_EVENT_NAME_LOG_PURCHASE, order),
};

/** The social network's own purchase event, separate from its other events. `bagParameters` makes the parameters. */
export const PurchaseEventLog = {
  async sendPurchaseLog(value: number, currencyCode: string, parameters: SocialParameters): Promise<void> {
    facebookEvents.logPurchase(value, currencyCode, parameters);
  },
};
