import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FacebookEventLog } from '@/analytics/facebook-event-log';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { OmniChatTracker } from '@/analytics/omni-chat-tracker';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { NavigationService } from '@/navigation/navigation-service';
import type { CartWsDTO } from '@/records/cart';
import { checkIsPrescriptionCart } from '@/rules/bag/cart-kinds';
import { getCurrentDeliveryMode, isExpressDeliveryMethod } from '@/rules/bag/delivery-class';
import { getCurrentCartErrorCode } from '@/rules/bag/error-entries';
import { isEmailed } from '@/rules/kinds';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { dispatch, storeState } from '@/store/current-store';
import { pendingQuantities } from '../lines/pending-quantities';
import { attempt } from '../loading/attempt';
import { expressAddressParams } from '../loading/bag-loader';
import { lacksExpressDelivery } from '../loading/prepare-delivery';

export const FOOTER_TYPE_MY_BAG = 'FOOTER_TYPE_MY_BAG';
export const FOOTER_TYPE_CHECKOUT_MAIN = 'FOOTER_TYPE_CHECKOUT_MAIN';

export interface FooterPress {
  footerType: typeof FOOTER_TYPE_MY_BAG | typeof FOOTER_TYPE_CHECKOUT_MAIN;
  /** The cart that the host shows. */
  data: CartWsDTO;
  /** Places the order, in the checkout. */
  onClickButton?: () => void;
  /** Disables the navigation, but the button still reports a missing prescription or a refused cart. */
  disableButton?: boolean;
  /** Of a cart that a tele-consultation has filled. */
  eprescriptionCode?: string;
}

const CART_REFUSED = 'E117001';

/** Where the shopper is. The steps to the checkout take time: a shopper who goes elsewhere meanwhile stays there. */
const place = () => `${NavigationService.currentRouteName()} ${storeState().cart.isExpressMode}`;

const validationCode = () => getCurrentCartErrorCode(storeState().cart.cartVaildateResponse);
const isSoldOut = () => validationCode().includes('E110001');

/** A doctor's order is delivered completely or not at all, so its stock is checked once more. */
async function isPrescriptionInStock(): Promise<boolean> {
  await attempt((onSuccess, onFailure) =>
    CartActions.mybagInit({
      isSubscription: false,
      refreshAllCart: true,
      validation: 'TO_EXPRESS',
      onSuccess,
      onFailure,
    }),
  );
  if (!isSoldOut()) return true;
  dispatch(CartActions.setNeedReloadMyBag(true));
  return false;
}

function lacksDestination(cart: CartWsDTO): boolean {
  if (isEmailed(cart)) return false;
  const kind = getCurrentDeliveryMode(cart);
  return (kind === 'HD' && !cart.deliveryAddress) || (kind === 'CC' && !cart.pickupStore);
}

async function beginCheckout(cart: CartWsDTO): Promise<void> {
  const { isExpressMode } = storeState().cart;
  FaEventLog.sendBeginCheckoutEventLog(isExpressMode, cart);
  OmniChatTracker.postOmniCheckout(cart);
  FacebookEventLog.sendMyBagInitiatedCheckoutEventLog(cart);
  InsiderTracker.sendEvent(InsiderStringKey.beginCheckOut, null);
  UxcamEvents.sendBeginCheckoutEventLog();

  if (BuConfigFlags.isEnableNewLayoutDisplayDelivery() && !isExpressMode && lacksDestination(cart)) {
    Dialogs.showLocal('mybag_standardDelivery_reminder');
    return;
  }
  if (isExpressMode && lacksExpressDelivery(cart)) {
    NavigationService.navigate('SelectAddress', expressAddressParams);
    return;
  }
  if (BuConfigFlags.isEnableStockReserved() && isExpressDeliveryMethod(cart.deliveryMode)) {
    const start = place();
    // The checkout opens without a reservation too.
    await attempt((done, failed) => CartActions.postUpdateStockInCart({ action: 'checkoutPage' }, done, failed));
    if (place() !== start) return;
  }
  AppsFlyerTracker.sendInitiatedCheckoutEventLog(cart);
  NavigationService.navigate('CheckoutMain');
}

/** The main button of the bag and of the checkout. */
export async function pressFooter(press: FooterPress): Promise<void> {
  const { data, eprescriptionCode } = press;
  const isInBag = press.footerType === FOOTER_TYPE_MY_BAG;
  const start = place();
  if (isInBag && !pendingQuantities.isEmpty()) {
    // The order must have the quantities that the steppers show. After a refusal the shopper stays on the page to see
    // it.
    if (!(await pendingQuantities.flush()) || validationCode()) return;
    const cart = CartSelectors.getCartResponse(storeState());
    // A typed quantity of 0 may have emptied the bag.
    if (place() !== start || !cart.entries?.length) return;
    return pressFooter({ ...press, data: cart });
  }
  if (eprescriptionCode && (isSoldOut() || (isInBag && !(await isPrescriptionInStock())))) return;
  if (place() !== start) return;

  if (checkIsPrescriptionCart(data) && !storeState().cart.prescription?.prescription?.length) {
    dispatch(CartActions.updateRedux({ onNextPrescriptionNotSubmitError: true }));
    Toast.show(I18n.translate(isInBag ? 'prescription_please_provide' : 'prescription_noupload_error'));
  } else if (validationCode() === CART_REFUSED) {
    Dialogs.showApiError(MessageCatalogue.getMessage(CART_REFUSED));
  } else if (!press.disableButton) {
    if (!isInBag) return press.onClickButton?.();
    await beginCheckout(data);
  }
}
