import { reportAddedToBag } from '@/analytics/bag-additions';
import { FaTracker } from '@/analytics/fa-tracker';

export const EVENT_TYPE = {
  ADD_TO_CART: 'SNG_add_to_cart',
  ADD_TO_CART_FAIL: 'SNG_add_to_cart_failure',
  BEGIN_CHECKOUT: 'SNG_begin_checkout',
  CHECKOUT_PAYMENT: 'SNG_checkout_payment',
  PAYMENT_FAIL: 'SNG_payment_failure',
  PAYMENT_PURCHASE: 'SNG_purchase',
  // No screen uses these yet.
  LOGIN_SUCCESS: 'SNG_LoginSuccessEvent',
} as const;

export const PAYMENT_TYPE = {
  ALIPAY: 'CreditCardFullDirectAlipay',
  CREDIT_CARD: 'CreditCardFull',
  APPLE_PAY: 'ApplePay',
  ANDROID_PAY: 'GooglePay',
} as const;

/** @public */
export const LOGIN_TYPE = { EMAIL: 'email', MOBILE: 'mobile', TOUCH_ID: 'touch-id', FACE_ID: 'face-id' } as const;

/** @public */
export const PARAM_TYPE = { EVENT_LABEL: 'eventLabel', LOGIN_TYPE: 'loginType' } as const;

type EventType = (typeof EVENT_TYPE)[keyof typeof EVENT_TYPE];

/** The reports expect this one in every market. */
const currency = 'HKD';

const worth = (amount: string) => ({ currency, value: Number.parseFloat(amount) });

const isOfCheckout = (event: string) =>
  event !== EVENT_TYPE.LOGIN_SUCCESS && Object.values<string>(EVENT_TYPE).includes(event);

/** A parameter of the same name replaces the event's own category or action. */
function sendEvent(eventAction: string, params: object): void {
  const eventCategory = isOfCheckout(eventAction) ? 'Checkout' : 'Interaction';
  FaTracker.setSelectionLog(eventAction, { eventCategory, eventAction, ...params });
}

export const ScanAndGoEvents = {
  sendAddToCartEvent(item_name = '', item_id = '', price?: number, quantity?: number): void {
    const eventLabel = `${item_id}|${item_name}`;
    FaTracker.setSelectionLog(EVENT_TYPE.ADD_TO_CART, { quantity, item_name, item_id, price, currency, eventLabel });
    const item = { productId: item_id, productName: item_name, productPrice: price, currency };
    reportAddedToBag({ item, quantity: quantity ?? 1 });
  },

  sendAddToCartEventFailure: (barcode: string, barcode_type: string) =>
    sendEvent(EVENT_TYPE.ADD_TO_CART_FAIL, { barcode, barcode_type, eventLabel: `${barcode_type}|${barcode}` }),

  sendCheckoutEvent: (eventType: EventType, amount: string) => sendEvent(eventType, worth(amount)),

  sendCheckoutFailEvent(amount: string, payment_type: string, failure_code = ''): void {
    const eventLabel = `${payment_type}|${failure_code}`;
    sendEvent(EVENT_TYPE.PAYMENT_FAIL, { ...worth(amount), payment_type, failure_code, eventLabel });
  },

  sendCheckoutPurchaseEvent: (amount: string, eventLabel: string) =>
    sendEvent(EVENT_TYPE.PAYMENT_PURCHASE, { ...worth(amount), eventLabel }),

  // No screen uses these yet.
  sendEvent,
};
