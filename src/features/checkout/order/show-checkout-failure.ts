import { AlertEvents } from '@/alerts/alert-events';
import { AlertType } from '@/alerts/alert-model';
import { Dialogs } from '@/alerts/dialogs';
import { isRefusal } from '@/basics/outcome';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MarketHelper } from '@/config/market-helper';
import { showLeftOrder } from '@/features/payment';
import { NavigationService } from '@/navigation/navigation-service';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import { getBoughtName } from '@/rules/product/codes';
import { currentCart } from '@/store/current-cart';
import { storeState } from '@/store/current-store';
import { emitCheckoutEvent } from '../page/events';
import type { CheckoutSession } from '../page/session';
import type { CheckoutMarks } from '../page/types';
import { failureAlert } from './failure-alert';

/** The form that completes the details of a new card holder, with the address that it changes. */
function extendedForm(marks: CheckoutMarks) {
  const cart = currentCart();
  if (getCurrentDeliveryMode(cart) === 'CC') {
    const isKnown = marks.ccFirstname && marks.ccLastname && marks.ccMobileNumber && marks.ccMobileNumberCountryCode;
    return {
      formId: isKnown
        ? BuConfigFlags.getExtendedClickAndCollectAddressEditFormId()
        : BuConfigFlags.getExtendedClickAndCollectAddressCreateFormId(),
    };
  }
  const { deliveryAddress: selectedAddress } = MarketHelper.getLoyaltyCardProductInfo(cart);
  return selectedAddress
    ? { formId: BuConfigFlags.getExtendedHomeDeliveryAddressEditFormId(), selectedAddress }
    : { formId: BuConfigFlags.getExtendedHomeDeliveryAddressCreateFormId() };
}

/** Shows a failed request. */
export function showCheckoutFailure(session: CheckoutSession, failure: unknown): void {
  if (!session.isOpen) return;
  const alert = failureAlert(failure, currentCart(), storeState().cart.isExpressMode);
  const onOneBtnPress = () => {
    // The order may have been placed, and the bag be empty.
    if (!isRefusal(failure)) void showLeftOrder();
    if (alert.button === 'goBack') NavigationService.goBack();
    if (alert.button === 'extendedAddressForm') {
      NavigationService.push('ExtendedAddressDetailPage', extendedForm(session.state));
    }
  };
  if (alert.isExpressRefused) {
    emitCheckoutEvent('updateDeliveryOption', { refreshDeliveryOption: true, isDisableExpress: true });
  }
  session.set({ shortLines: alert.shortLines });
  if (alert.shortLines.length > 0 && !alert.gifts) {
    Dialogs.showApiError(alert.message, {
      title: alert.shortLines.map(({ product }) => getBoughtName(product)).join('\n'),
      leftBtnTxt: I18n.translate('general_ok'),
      rightBtnTxt: I18n.translate('checkout_main_empty_button'),
      onRightBtnPress: NavigationService.goBack,
    });
    return;
  }
  if (!alert.gifts) {
    Dialogs.showApiError(alert.message, { onOneBtnPress });
    return;
  }
  AlertEvents.showAlert({
    alertType: AlertType.POPUPITEMS,
    title: I18n.translate('checkout_main_free_item_oos_title'),
    freeGiftOOSitems: alert.gifts,
    oneBtnTxt: I18n.translate('general_ok'),
    onOneBtnPress,
  });
}
