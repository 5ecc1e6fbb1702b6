import { Dialogs } from '@/alerts/dialogs';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { chooseLocker, choosePickupStore } from '@/flows/choose-pickup';
import { NavigationService } from '@/navigation/navigation-service';
import type { ZoneDeliveryModeValue } from '@/records/cart';
import { lower } from '@/rules/bag/amounts';
import { isEPrescriptionCart } from '@/rules/bag/cart-kinds';
import { CartSelectors } from '@/store/cart-selectors';
import { storeState } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';
import { attempt } from '../loading/attempt';
import { expressAddressParams } from '../loading/bag-loader';

/** Opens the choice of delivery. Another express address may mean another store, so the shopper confirms first. */
export function onPressDelivery(option?: ZoneDeliveryModeValue): void {
  const state = storeState();
  if (isEPrescriptionCart(CartSelectors.getCartResponse(state))) {
    Dialogs.showApiError(I18n.translate('vaz2uz_cart_store_no_edit'));
  } else if (state.cart.isExpressMode) {
    Dialogs.showLocal('mybag_alert_changeToExpress', {
      leftBtnTxt: I18n.translate('general_cancel'),
      rightBtnTxt: I18n.translate('mybag_alert_button_continue'),
      onRightBtnPress: () => NavigationService.navigate('SelectAddress', expressAddressParams),
    });
  } else {
    const page = BuConfigFlags.isEnableNewLayoutDisplayDelivery() ? 'CheckoutStandardDelivery' : 'CheckoutDelivery';
    NavigationService.navigate(page, marketFacts(state.store.region).hasHomeZones ? { item: option } : {});
  }
}

async function chooseConvenienceStore(openCvsSheet: () => void): Promise<void> {
  if (!BuConfigFlags.isCR800CVSisEnabled()) return;
  if (await attempt((onSuccess, onFailure) => PaymentActions.getCVSModes({ onSuccess, onFailure }))) openCvsSheet();
  else Dialogs.showApiError();
}

/** Opens the page on which one delivery method is set up. The first kind that its code contains is used. */
export function onPressDeliveryItem(option: ZoneDeliveryModeValue, openCvsSheet: () => void): void {
  const code = lower(option.deliveryMode?.code);
  if (code.includes('sf')) {
    chooseLocker();
  } else if (code.includes('cvs')) {
    chooseConvenienceStore(openCvsSheet);
  } else if (!code.includes('pickup')) {
    onPressDelivery(option);
  } else {
    choosePickupStore(CartSelectors.getCartResponse(storeState()), code);
  }
}
