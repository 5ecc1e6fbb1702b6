import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import type { CartWsDTO } from '@/records/cart';
import { getCurrentDeliveryMode, isExpressDeliveryMethod, isMacauCCE } from '@/rules/bag/delivery-class';
import { getSetDeliveryModeCode } from '@/rules/bag/delivery-modes';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { storeState } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { attempt } from './attempt';

/** The modes are requested once. Some markets' are filtered by a list that must be loaded first. */
async function loadDeliveryModes(): Promise<void> {
  const { delivery, store } = storeState();
  const needsNarrowing = marketFacts(store.region).narrowsDeliveryModes && !delivery.deliveryModeOfCart;
  if (needsNarrowing) {
    await attempt((onSuccess, onFailure) => DeliveryActions.getDeliveryModeOfCart({ onSuccess, onFailure }));
  }
  if (needsNarrowing || !delivery.allDeliveryModes?.zoneDeliveryModeValues?.length) {
    await attempt((onSuccess, onFailure) => DeliveryActions.getAllDeliveryModesForCart({ onSuccess, onFailure }));
  }
}

const ordinaryModes: Partial<Record<string, string>> = { CC: 'PICKUP_IN_STORE', HD: 'HOME' };

/** A standard bag that still has an express delivery is reset to the ordinary one of its kind. */
async function leaveExpressDelivery(cart: CartWsDTO): Promise<void> {
  if (!isExpressDeliveryMethod(cart.deliveryMode) || isMacauCCE(cart)) return;
  const kind = getCurrentDeliveryMode(cart);
  const deliveryModeId = getSetDeliveryModeCode(ordinaryModes[kind] ?? '', storeState().delivery.allDeliveryModes);
  if (!deliveryModeId) return;
  const choice = {
    cartId: cart.code ?? '',
    orderCountry: cart.orderCountry?.isocode ?? '',
    deliveryModeId,
    callCurrentCartOnly: false,
    skipGetAllCart: true,
    ...(kind === 'CC' && { storeId: cart.pickupStore?.name ?? '' }),
  };
  await attempt((done, failed) => DeliveryActions.setDeliveryMode(choice, done, failed));
}

/** Prepares the delivery before the carts are loaded. The bag loads even if this fails. */
export async function prepareDelivery(): Promise<void> {
  if (!CartSelectors.cartId(storeState())) return;
  await loadDeliveryModes();
  const standard = CartSelectors.getStandardCartResponse(storeState());
  if (!CartSelectors.expressMode(storeState())) await leaveExpressDelivery(standard);
  if (isExpressDeliveryMethod(standard.deliveryMode) && BuConfigFlags.isEnableStockReserved()) {
    await attempt((done, failed) => CartActions.postUpdateStockInCart({ action: 'cartPage' }, done, failed));
  }
}

/** An express cart without an express address or store. */
export const lacksExpressDelivery = (cart: CartWsDTO): boolean =>
  Boolean(cart.code) &&
  (!cart.deliveryMode || (getCurrentDeliveryMode(cart) === 'CC' && !isExpressDeliveryMethod(cart.deliveryMode)));

/** A standard bag with home delivery and without an address gets the member's default one. */
export async function setDefaultAddress(): Promise<void> {
  const state = storeState();
  const cart = CartSelectors.getCartResponse(state);
  const addressId = state.address.addressList?.addresses?.findLast((one) => one.isDefaultShippingAddress)?.id;
  if (!addressId || state.cart.isExpressMode || cart.deliveryAddress || getCurrentDeliveryMode(cart) !== 'HD') return;
  if (!(await attempt((done, failed) => DeliveryActions.setDeliveryAddress({ addressId }, done, failed)))) return;
  await attempt((getACartSuccess, getACartFailure) =>
    CartActions.getACart({ isFull: true, getACartSuccess, getACartFailure }),
  );
}
