import { AppEvents } from '@/alerts/app-events';
import { NavigationService } from '@/navigation/navigation-service';
import type { StoreRecord } from '@/records/store';
import { MemberSession } from '@/session/member-session';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import type { RootState } from '@/store/root-reducer';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';
import { chooseMode, closeUnlessLeft, enterExpress, setMode } from '../express-bag';
import { pickupExpressMode } from '../mode-rules';

/** The name of the current pickup store for express orders. */
export const currentPickupStore = (state: RootState): string =>
  CartSelectors.isHomeExpressDelivery(state) ? '' : CartSelectors.getExpressStoreName(state);

/** A guest has no express bag at the backend: the app keeps the store until they sign in. */
function keepForGuest({ address, name = '', ovraStoreNumber = '', displayName = '' }: StoreRecord): void {
  dispatch(LoginActions.setAnonymousUserAddressId(address?.id));
  dispatch(CartActions.setLocalExpressStore(name, ovraStoreNumber, displayName));
  // Otherwise the home would still show an area that was chosen for delivery before.
  AppEvents.emit('updateAnonymousHDE', '');
  enterExpress();
  NavigationService.navigate('Home');
}

/** Selects the store for the pickup of express orders, and closes the page. */
export async function pickUpAt(store: StoreRecord, isPharmacy: boolean): Promise<void> {
  if (!MemberSession.isLogin()) return keepForGuest(store);
  const goBack = closeUnlessLeft();
  await setMode({ ...(await chooseMode((modes) => pickupExpressMode(modes, store))), storeId: store.name });
  enterExpress();
  if (isPharmacy) dispatch(Vaz2uzActions.setAppSelectedPharmacyStore({ selectedPharmacyStore: store }));
  goBack();
}
