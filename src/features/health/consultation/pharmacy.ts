import { Dialogs } from '@/alerts/dialogs';
import { asList } from '@/basics/as-list';
import { I18n } from '@/config/language/i18n';
import { queryCurrency } from '@/config/market-facts';
import type { StoreRecord } from '@/records/store';
import { PayloadCrypto } from '@/session/payload-crypto';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { dispatch, storeState } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';
import { cartPath } from './express-cart';

export const setPharmacy = (selectedPharmacyStore: StoreRecord | '') =>
  dispatch(Vaz2uzActions.setAppSelectedPharmacyStore({ selectedPharmacyStore }));

/** The express cart, if it is collected at a store that has a pharmacy, and not tied to it by a prescription. */
async function findCartAtPharmacy() {
  const { baseSiteId, cartId } = cartPath();
  if (!cartId) return undefined;
  const lang = I18n.languages[baseSiteId]?.hybris[storeState().store.language ?? ''] ?? '';
  const market = { baseSiteId, curr: queryCurrency(baseSiteId) ?? '', lang };
  await ask((done, failed) => Vaz2uzActions.getHybrisRefreshPickUpStore({ ...market, cartId }, done, failed));
  const answer = await ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  const cart = asList(answer?.carts).find(
    ({ cartUsage, pickupStore, eprescriptionCode }) =>
      cartUsage === 'EXPRESS' && pickupStore?.pickupExpressEligible && !eprescriptionCode,
  );
  const [store, deliveryModeId] = [cart?.pickupStore, cart?.deliveryMode?.code];
  if (!store?.name || !deliveryModeId) return undefined;
  const details = await ask((done, failed) =>
    Vaz2uzActions.getHybrisStoreDetail({ ...market, name: store.name }, done, failed),
  );
  const hasPharmacy = asList(details?.ovraFeatures).some(({ code }) => code?.toUpperCase() === 'P');
  return hasPharmacy ? { cartId, deliveryModeId, store } : undefined;
}

/** Selects the express cart's own store if it is suitable, unless the member has continued in the meantime. */
export async function restorePharmacy(isWanted: () => boolean): Promise<void> {
  const found = await findCartAtPharmacy().catch(() => undefined);
  if (!found || !isWanted() || storeState().vaz2uz.selectedPharmacyStore) return;
  const { store, ...mode } = found;
  try {
    await ask((done, failed) =>
      DeliveryActions.setDeliveryMode({ ...mode, storeId: store.name, skipGetAllCart: false }, done, failed),
    );
    setPharmacy(store);
  } catch (error) {
    const message = PayloadCrypto.getCmsMsgFromErr(error);
    if (message) Dialogs.showApiError(message);
  }
}
