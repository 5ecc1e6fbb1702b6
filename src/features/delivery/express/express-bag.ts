import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { refusesAnotherStore } from '@/flows/choose-pickup';
import { NavigationService } from '@/navigation/navigation-service';
import type { NetworkError } from '@/network/network-error';
import type { ZoneDeliveryModeValue } from '@/records/cart';
import { getProductVariantCode } from '@/rules/product/codes';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { expressCart } from '@/store/current-cart';
import { dispatch, storeState } from '@/store/current-store';
import type { DeliveryChoice } from '@/store/delivery/actions';
import { DeliveryActions } from '@/store/delivery/actions';
import { HomeActions } from '@/store/home/actions';

// Operations of both tabs on a member's express bag.

const SOLD_OUT = 'E110001';

export const loadCarts = (getNearStore = false) =>
  ask((onSuccess, onFail) => CartActions.getAllCarts({ skipSetDeliveryMode: true, getNearStore, onSuccess, onFail }));

let opening: Promise<unknown> | undefined;

/** Loads the bags when the page opens. The backend creates missing ones, so concurrent callers share one load. */
export function openCarts(): Promise<unknown> {
  opening ??= loadCarts().finally(() => {
    opening = undefined;
  });
  return opening;
}

/** The modes depend on a cart, and a shopper who comes straight from the home has none yet. */
export async function loadModes(): Promise<void> {
  if (!CartSelectors.cartId(storeState())) await openCarts();
  await ask((onSuccess, onFailure) => DeliveryActions.getAllDeliveryModesForCart({ onSuccess, onFailure }));
}

/** The code with which the backend refused; none when it gave no answer. */
export const refusalCode = (error: unknown) => (error as Partial<NetworkError> | undefined)?.getErrorCode?.();

/** The express bag and the mode that `find` selects for it. What did not arrive with the page is requested again. */
export async function chooseMode(
  find: (modes: ZoneDeliveryModeValue[]) => ZoneDeliveryModeValue | undefined,
): Promise<DeliveryChoice> {
  const modes = () => storeState().delivery.allDeliveryModes?.zoneDeliveryModeValues ?? [];
  // The first load may still be creating the express bag, and its answer must not overwrite the choice.
  if (opening || !expressCart().code) await openCarts();
  if (modes().length === 0) await loadModes();
  const { code: cartId } = expressCart();
  const mode = find(modes());
  // A request without the id would change the standard bag.
  if (!cartId || !mode) throw new Error('The bag has no such express delivery');
  return { cartId, deliveryModeId: mode.deliveryMode?.code, orderCountry: mode.zone?.code?.toUpperCase() };
}

export const sendMode = (choice: DeliveryChoice) =>
  ask((done, failed) => DeliveryActions.setDeliveryMode(choice, done, failed));

/** Sets the mode. If the backend refuses it for a filled bag, the products are saved for later and it is tried once more. */
export async function setMode(choice: DeliveryChoice): Promise<void> {
  try {
    await sendMode(choice);
  } catch (error) {
    const productCodes = (expressCart().entries ?? []).map(({ product = {} }) => getProductVariantCode(product));
    const code = refusalCode(error);
    if (!code || productCodes.length === 0) throw error;
    await ask((onSuccess, onFail) =>
      CartActions.moveCartEntriesToNextTimePurchase({ cartId: choice.cartId, productCodes, onSuccess, onFail }),
    );
    if (code === SOLD_OUT) Dialogs.showLocal('express_mode_alert_soldOutSaved');
    else Toast.show(I18n.translate('express_mode_toast_savedForLater'));
    await sendMode(choice).catch(async (refusal) => {
      await loadCarts().catch(() => undefined);
      throw refusal;
    });
  }
}

/** Switches the app to express. Stock differs by store, so open lists reload. */
export function enterExpress(): void {
  dispatch(HomeActions.updateReduxData({ homeExpressUpdateProductList: true }));
  dispatch(CartActions.setIsExpressMode(true));
}

/** Closes the current page, unless the shopper has left it by the time the answer arrives. */
export function closeUnlessLeft(): () => void {
  const page = NavigationService.currentRouteName();
  return () => {
    if (NavigationService.currentRouteName() === page) NavigationService.goBack();
  };
}

/**
 * A device may learn only here that the express bag holds a prescription, made out on another one. That bag keeps its
 * pharmacy: the page closes, and the app goes on with it.
 */
export async function keepPharmacy(): Promise<void> {
  const goBack = closeUnlessLeft();
  await openCarts();
  const cart = expressCart();
  if (!cart.pickupStore || !refusesAnotherStore(cart)) return;
  enterExpress();
  goBack();
}
