/*
 * Holds what happens when a row of the standard delivery choice is pressed. An address is written
 * to the cart straight away through a chain of requests, while a pickup store or a locker is
 * chosen on another page that this code only opens.
 */
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { CartWsDTO, ZoneDeliveryModeValue } from '@/records/cart';
import { lower } from '@/rules/bag/amounts';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { countryOf } from './method-rows';

/** Puts the mode and then the address on the cart, and loads it anew. */
export async function deliverToAddress(addressId: string, mode: ZoneDeliveryModeValue): Promise<void> {
  // The zone and country come from the chosen option, not from the address.
  const choice = { deliveryModeId: mode.deliveryMode?.code, zone: mode.zone?.code, orderCountry: countryOf(mode) };
  // The requests run one after another, and a failure rejects and skips the rest: a refused mode
  // leaves the address unsent and the event unlogged.
  await ask((done, failed) => DeliveryActions.setDeliveryMode(choice, done, failed));
  await ask((done, failed) => DeliveryActions.setDeliveryAddress({ addressId }, done, failed));
  FaEventLog.sendFAEventLog(FaEventName.CHECKOUT_ADDRESS);
  if (BuConfigFlags.isEnableStockReserved())
    dispatch(CartActions.postUpdateStockInCart({ action: 'setDeliveryAddress' }));
  // A failed reload also rejects, though mode and address are set by then.
  await ask((getACartSuccess, getACartFailure) => CartActions.getACart({ getACartSuccess, getACartFailure }));
}

export function choosePickupStore(cart: CartWsDTO): void {
  // A cart with a prescription code keeps its store: the shopper sees a message and no page opens.
  if (cart.eprescriptionCode) {
    Dialogs.showApiError(I18n.translate('vaz2uz_cart_store_no_edit'));
    return;
  }
  NavigationService.push('store_locator', {
    tabIdx: 1,
    isSearch: true,
    shouldSearchNearby: true,
    isFavouriteStoreLocator: true,
    isCheckout: true,
    isCrossborder: false,
    isShowMacauCCE: lower(cart.deliveryMode?.code).includes('macau'),
    isDisableAutoToExpress: true,
    selectedStore: cart.pickupStore?.address?.id || false,
  });
}

export const chooseLocker = (): void =>
  NavigationService.push('StoreAdvSearchPage', { tabIdx: 1, isCheckout: true, isShowSFLocker: true });
