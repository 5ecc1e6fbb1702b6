import { type EventParameters, huaweiAnalytics } from '@/platform/analytics-service';
import { FaEventName } from './fa-event-name';

const send = (name: string, parameters: EventParameters) => huaweiAnalytics.logEvent(name, parameters);

/** A shopping event: the service's own type in the standard shop, a custom name in the express shop. */
const shoppingEvent = (standard: string, express: string) => (isExpress: boolean, parameters: EventParameters) =>
  send(isExpress ? express : standard, parameters);

/** Analytics on phones without Google's services: parameters are passed on unchanged. */
export const HmsEventLog = {
  sendHAEventLog: send,
  sendViewProductEventLog: shoppingEvent('$ViewProduct', FaEventName.VIEW_ITEM_EXPRESS),
  sendAddToCartEventLog: shoppingEvent('$AddProduct2Cart', FaEventName.ADD_TO_CART_EXPRESS),
  sendAddToWishlistEventLog: shoppingEvent('$AddProduct2WishList', FaEventName.ADD_TO_WISHLIST_EXPRESS),
  sendBeginCheckoutEventLog: shoppingEvent('$StartCheckout', FaEventName.BEGIN_CHECKOUT_EXPRESS),
  sendPurchaseEventLog: shoppingEvent('$CompletePurchase', FaEventName.PURCHASE_EXPRESS),
};
