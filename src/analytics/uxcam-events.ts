import type { OrderEntryWsDTO } from '@/records/cart';
import { MemberSession } from '@/session/member-session';
import { dispatch } from '@/store/current-store';
import { UxcamActions } from '@/store/uxcam/actions';
import { type FailedReply, failedAddress, failureCodes, failureMessage } from './api-failure';
import { UxcamControl } from './uxcam-control';
import { UxcamEventName } from './uxcam-event-name';

/** How a shopper signed in or registered. */
export const LOGIN_METHOD = {
  GOOGLE: 'Google',
  APPLE: 'Apple',
  FACEBOOK: 'Facebook',
  EMAIL: 'Email',
  POINTROVE: 'Pointrove',
} as const;

interface ProductOfEvent {
  name?: string;
  price?: number | string;
  quantity?: number | string;
}
type Properties = Record<string, unknown>;

/** Sends nothing without its input; missing properties are sent as the empty text. */
const event =
  <Input>(name: string, properties: (input: Input) => Properties) =>
  (input?: Input | null): void => {
    if (!input) return;
    const filled = Object.entries(properties(input)).map(([key, value]) => [key, value ?? '']);
    UxcamControl.sendEvent(name, Object.fromEntries(filled));
  };

/** For events with a single text. */
const textEvent = (name: string, property: string) =>
  event<unknown>(name, (text) => ({ [property]: typeof text === 'string' ? text : '' }));

const wish = ({ name, price }: ProductOfEvent) => ({ product_name: name, price });
const bag = (product: ProductOfEvent) => ({ ...wish(product), quantity: product.quantity });
const order = ({ code }: { code?: string }) => ({ order_ID: code });

/** A code that was entered, and why it was refused. */
const codeEvent =
  (name: string) =>
  (code?: string, error_message?: string): void =>
    UxcamControl.sendEvent(name, { ...(code && { code }), ...(error_message && { error_message }) });

const paymentFail = textEvent(UxcamEventName.PAYMENT_FAIL, 'payment_method');

/** Events that complement the session recording. */
export const UxcamEvents = {
  LOGIN_METHOD,

  apiErrorEvent(reply?: FailedReply): void {
    if (!reply?.request || !reply.data) return;
    UxcamControl.sendEvent(UxcamEventName.API_ERROR, {
      error_message: failureMessage(reply),
      error_code: failureCodes(reply),
      member_id: MemberSession.getMemberId(),
      api_endpoint: failedAddress(reply),
    });
  },

  purchaseCompletedEvent: event(UxcamEventName.PURCHASE_COMPLETED, order),
  paymentFailEvent(method?: string): void {
    if (!method) return;
    paymentFail(method);
    dispatch(UxcamActions.setPaymentMethodForUxcam(''));
  },
  sendBeginCheckoutEventLog: () => UxcamControl.sendEvent(UxcamEventName.BEGIN_CHECKOUT),

  addToCartEvent: event(UxcamEventName.ADD_TO_CART, bag),
  removeFromCartEvent: event(UxcamEventName.REMOVE_FROM_CART, bag),
  addToWishListEvent: event(UxcamEventName.ADD_TO_WISH_LIST, wish),
  removeFromWishListEvent: event(UxcamEventName.REMOVE_FROM_WISH_LIST, wish),
  couponCodeEvent: codeEvent(UxcamEventName.COUPON_CODE),
  voucherCodeEvent: codeEvent(UxcamEventName.VOUCHER_CODE),

  searchEvent: textEvent(UxcamEventName.SEARCH, 'search_term'),
  viewProductEvent: textEvent(UxcamEventName.VIEW_PRODUCT, 'product_name'),
  viewCategoryEvent: textEvent(UxcamEventName.VIEW_CATEGORY, 'category_name'),
  shareProductEvent: textEvent(UxcamEventName.SHARE_PRODUCT, 'product_name'),
  messagePopupEvent: textEvent(UxcamEventName.MESSAGE_POPUP, 'popup_message'),

  signupEvent: textEvent(UxcamEventName.SIGNUP, 'login_method'),
  registrationCompleteEvent: textEvent(UxcamEventName.REGISTRATION_COMPLETE, 'registration_method'),
  loginSuccessfulEvent: textEvent(UxcamEventName.LOGIN_SUCCESSFUL, 'login_method'),
  editAddressEvent: () => UxcamControl.sendEvent(UxcamEventName.EDIT_ADDRESS),
  newAddressEvent: () => UxcamControl.sendEvent(UxcamEventName.NEW_ADDRESS),

  // No screen uses these yet.
  purchaseInitiatedEvent: event(UxcamEventName.PURCHASE_INITIATED, order),
  oOSEvent: event(UxcamEventName.OUT_OF_STOCK, ({ product }: OrderEntryWsDTO) => ({
    item_id: product?.code,
    product_name: product?.name,
  })),
  beautyProfilePageEvent: event<unknown>(UxcamEventName.BEAUTY_PROFILE, (Masking) => ({ Masking })),
  loginFailedEvent: event(
    UxcamEventName.LOGIN_FAILED,
    ({ login_method, failure_reason }: { login_method?: string; failure_reason?: string }) => ({
      login_method,
      failure_reason,
    }),
  ),
};
