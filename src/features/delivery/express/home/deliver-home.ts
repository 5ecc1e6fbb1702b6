import { AppEvents } from '@/alerts/app-events';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import type { PlaceDetails } from '@/records/address';
import type { StoreRecord } from '@/records/store';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { expressCart } from '@/store/current-cart';
import { storeState } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { chooseMode, enterExpress, loadCarts, refusalCode, sendMode, setMode } from '../express-bag';
import { homeExpressMode } from '../mode-rules';
import { type Area, type AreaForm, AreaMessages, lookupByPlace } from './area-rules';
import { ChoiceError } from './choice-error';
import { type ExpressDataRecord, recordOfArea, recordOfPlace, saveExpressData } from './express-data';
import { findStore, findStoreOfArea } from './find-store';

// The three ways into express home delivery. Each ends with the app in express mode, or throws what to tell the shopper.

const homeDelivery = async () => ({ ...(await chooseMode(homeExpressMode)), skipGetAllCart: true });

/** The choice has been made: a bag that cannot be loaded here is loaded when it is opened. */
const reloadCarts = () => loadCarts(true).catch(() => undefined);

export async function deliverToAddress(addressId: string): Promise<void> {
  const choice = await homeDelivery();
  let isModeSet = true;
  try {
    await setMode(choice);
  } catch (error) {
    // An empty bag may only be refused because of its old address.
    if (!refusalCode(error) || expressCart().entries?.length) throw error;
    isModeSet = false;
  }
  await ask((done, failed) => DeliveryActions.setDeliveryAddress({ cartId: choice.cartId, addressId }, done, failed));

  const goesByZone = marketFacts().pricesDeliveryByZone;
  if (goesByZone) await reloadCarts();
  try {
    await sendMode({ ...choice, zoneCode: goesByZone ? expressCart().deliveryZone?.code : undefined });
  } catch (error) {
    if (!isModeSet) throw error;
  }
  await reloadCarts();
  enterExpress();
}

async function deliverFrom(store: StoreRecord, record: ExpressDataRecord): Promise<void> {
  const isMember = MemberSession.isLogin();
  if (isMember) await setMode({ ...(await homeDelivery()), storeId: store.name });
  // Before the bags change, because the home then reads the record.
  await saveExpressData(record);
  if (isMember) await reloadCarts();
  else if (BuConfigFlags.isEnableIncompleteFDAddress()) {
    AppEvents.emit(
      'updateAnonymousHDE',
      record.selectedHDEDisplayAddress?.homePageAddress ?? record.selectedPostalCode,
    );
  }
  enterExpress();
}

export async function deliverToArea(form: AreaForm, area: Area): Promise<void> {
  await deliverFrom(await findStoreOfArea(form, area), recordOfArea(form, area));
}

export async function deliverToPlace(place: PlaceDetails | undefined): Promise<void> {
  if (!place) throw new ChoiceError(AreaMessages.nothingChosen);
  const lookup = lookupByPlace(storeState().store.region, place);
  if (!lookup) throw new ChoiceError(AreaMessages.notServed);
  await deliverFrom(await findStore(lookup), recordOfPlace(place));
}
