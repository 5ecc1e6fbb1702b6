import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { CartWsDTO } from '@/records/cart';
import type { OrderRecord } from '@/records/order';
import { getCurrencyIso } from '@/rules/bag/totals';
import { CartActions } from '@/store/cart/actions';
import type { AppAction } from '@/store/create-actions';
import { currentStore } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { type AnalyticsItem, amount } from './event-items';

const OmniChatEventName = {
  VIEW_PRODUCT: 'view_product',
  ADD_TO_CART: 'add_to_cart',
  REMOVE_FROM_CART: 'remove_from_cart',
  CHECKOUT: 'checkout',
  PURCHASE: 'purchase',
  TRAFFIC_SOURCE: 'traffic_source',
  MEMBER_MAPPING: 'member_mapping',
  HASHED_ID: 'hashed_Id',
} as const;

export interface TrafficSource {
  utmSource?: string;
  utmMedium?: string;
  utmCampaign?: string;
  ocsaid?: string;
}

type Request = (payload: object) => AppAction;
type Fields = Record<string, unknown>;

let mappedId = '';

/** Identifies the member to the chat once for each device, then reports what the member does. */
function send(request: Request, event: string, fields: Fields): void {
  const store = currentStore.get();
  if (!store || !OmniChatTracker.shouldInitOmniChat()) return;
  const hashedId = store.getState().profile?.hashedId ?? '';
  const member = hashedId ? { [OmniChatEventName.HASHED_ID]: hashedId } : {};
  if (hashedId && hashedId !== mappedId) {
    store.dispatch(PdpActions.postOmniMemberMapping({ event: OmniChatEventName.MEMBER_MAPPING, ...member }));
    mappedId = hashedId;
  }
  store.dispatch(request({ event, ...member, ...fields }));
}

const productFields = (brand: string, category: string, productId: string, item: AnalyticsItem) => ({
  brand,
  category,
  product_id: productId,
  product_name: item.productName,
  price: item.productPrice,
  currency: item.currency,
});

const productEvent =
  (request: Request, event: string) =>
  (
    brand: string,
    category: string,
    productId: string,
    value: unknown,
    quantity: number | string,
    item: AnalyticsItem,
  ): void =>
    send(request, event, {
      ...productFields(brand, category, productId, item),
      value: amount(value),
      quantity: amount(quantity),
    });

const bag = (cart: CartWsDTO) => ({
  value: cart.amountToPay?.value ?? 0,
  currency: getCurrencyIso(cart),
  items: (cart.entries ?? []).map(({ product, quantity, totalPrice }) => ({
    product_id: product?.code,
    product_name: product?.name,
    quantity,
    price: totalPrice?.value,
  })),
});

/** Tells the live chat's agents where their customers came from and what they are buying. */
export const OmniChatTracker = {
  shouldInitOmniChat: (): boolean => Boolean(BuConfigFlags.isEnableOmniChat()),

  postOmniViewProduct: (brand: string, category: string, productId: string, item: AnalyticsItem): void =>
    send(
      PdpActions.postOmniViewProduct,
      OmniChatEventName.VIEW_PRODUCT,
      productFields(brand, category, productId, item),
    ),
  postOmniAddToCart: productEvent(PdpActions.postOmniAddToCart, OmniChatEventName.ADD_TO_CART),
  postOmniRemoveFromCart: productEvent(PdpActions.postOmniRemoveFromCart, OmniChatEventName.REMOVE_FROM_CART),

  postOmniCheckout: (cart: CartWsDTO | null | undefined): void =>
    send(CartActions.postOmniCheckout, OmniChatEventName.CHECKOUT, bag(cart ?? {})),
  sendOmniPurchase: (order: OrderRecord | null | undefined): void =>
    send(CartActions.postOmniPurchase, OmniChatEventName.PURCHASE, { order_id: order?.code, ...bag(order ?? {}) }),

  sendOmniTrafficSource: (source: TrafficSource): void =>
    send(PdpActions.postOmniTrafficSource, OmniChatEventName.TRAFFIC_SOURCE, { ...source }),
};
