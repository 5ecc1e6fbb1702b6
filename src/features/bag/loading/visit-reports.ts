import { FaEventLog } from '@/analytics/fa-event-log';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { isEPrescriptionCart } from '@/rules/bag/cart-kinds';
import { getAmountToPay } from '@/rules/bag/totals';
import { MemberSession } from '@/session/member-session';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore, dispatch, storeState } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';
import { LocalStorage, StorageKey } from '@/store/local-storage';

/** Reported once, when the screen is first opened. */
export async function reportOpening(): Promise<void> {
  const cart = CartSelectors.getCartResponse(storeState());
  if (isEPrescriptionCart(cart)) {
    FaEventLog.sendFAEventLog('vaz2uz_erx_issued', {
      eventCategory: 'Checkout',
      eventAction: 'erx_issued',
      order_number: cart.eprescriptionCode,
      order_total: getAmountToPay(cart),
    });
  }
  const advertisingId = await LocalStorage.getItem(StorageKey.CURRENT_ADVERTISING_ID);
  if (!advertisingId) return;
  dispatch(FormActions.submitTrackOmguk({ action: 'BasketView', advertisingId, region: currentStore.region() }));
}

/** Reports the bag's content to the advertising partner. Returns whether there was something to report. */
export function reportViewBasket(): boolean {
  const items = CartSelectors.getCartResponse(storeState()).entries;
  if (!BuConfigFlags.isFireEvents() || !items?.length) return false;
  const pageId = BuConfigFlags.getCriteoPageId('viewBasket');
  dispatch(CartActions.setViewBasket({ pageId, memberNumber: MemberSession.getMemberNumber(), items }));
  return true;
}
