import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { CartWsDTO } from '@/records/cart';
import { lower } from '@/rules/bag/amounts';

// Navigation from the bag and the choice of delivery to the choice of a pickup place.

/** A prescription is made out to one pharmacy. Tells the shopper so. */
export function refusesAnotherStore(cart: CartWsDTO): boolean {
  if (cart.eprescriptionCode) Dialogs.showApiError(I18n.translate('vaz2uz_cart_store_no_edit'));
  return Boolean(cart.eprescriptionCode);
}

/** With the code of Macau's mode, the search starts there. */
export function choosePickupStore(cart: CartWsDTO, modeCode = cart.deliveryMode?.code): void {
  if (refusesAnotherStore(cart)) return;
  NavigationService.push('store_locator', {
    tabIdx: 1,
    isSearch: true,
    shouldSearchNearby: true,
    isFavouriteStoreLocator: true,
    isCheckout: true,
    isCrossborder: false,
    isShowMacauCCE: lower(modeCode).includes('macau'),
    isDisableAutoToExpress: true,
    selectedStore: cart.pickupStore?.address?.id || false,
  });
}

export const chooseLocker = (): void =>
  NavigationService.push('StoreAdvSearchPage', { tabIdx: 1, isCheckout: true, isShowSFLocker: true });
