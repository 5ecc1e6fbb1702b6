import { useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { returnToBag } from '@/flows/return-to-bag';
import { useDeliveryChange } from '@/flows/use-delivery-change';
import type { StoreRecord } from '@/records/store';
import { isExpressDeliveryMethod } from '@/rules/bag/delivery-class';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore, dispatch } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import type { RootState } from '@/store/root-reducer';
import { useAppSelector } from '@/store/use-app-selector';
import type { StoreLocatorParams } from '../routes';
import { storeKey } from '../stores/store-facts';
import { pickupChoice } from './pickup-choice';

/** The pages below process the new cart before they are shown. */
const SETTLING_TIME = 1000;

async function sendCartTo(store: StoreRecord, params: StoreLocatorParams): Promise<void> {
  const stateNow = () => currentStore.state() as RootState;
  if (!stateNow().delivery.allDeliveryModes?.zoneDeliveryModeValues?.length) {
    await ask((onSuccess, onFailure) => DeliveryActions.getAllDeliveryModesForCart({ onSuccess, onFailure }));
  }
  const state = stateNow();
  const cart = CartSelectors.getCartResponse(state);
  const offered = state.delivery.allDeliveryModes?.zoneDeliveryModeValues ?? [];
  const choice = pickupChoice(store, { params, cart, offered, isExpressBag: state.cart.isExpressMode });
  if (!choice) throw new Error('The cart cannot be picked up there');

  await ask((done, failed) => DeliveryActions.setDeliveryMode(choice, done, failed));
  if (!cart.pickupStore) params.setRefreshDeliveryOption?.(true);
  if (BuConfigFlags.isEnableStockReserved() && isExpressDeliveryMethod({ code: choice.deliveryModeId })) {
    dispatch(CartActions.postUpdateStockInCart({ action: 'setDeliveryMode' }));
  }
  await new Promise((resolve) => setTimeout(resolve, SETTLING_TIME));
}

/** The selected store for the cart, and the function that applies it. */
export function usePickup(params: StoreLocatorParams, stores: StoreRecord[]) {
  const change = useDeliveryChange();
  const onCart = useAppSelector((state) => CartSelectors.getCartResponse(state).pickupStore);
  const [picked, choose] = useState<StoreRecord>();
  const firstKey = params.selectedStore || (onCart && storeKey(onCart));
  // A selection stays during later searches and pages; the button shows it.
  const chosen = picked ?? stores.find((store) => storeKey(store) === firstKey);

  function confirm(): void {
    if (chosen) change(() => sendCartTo(chosen, params), returnToBag);
    else if (BuConfigFlags.isEnableNewLayoutDisplayDelivery()) Dialogs.showLocal('mybag_standardDelivery_reminder');
    else Dialogs.showLocal('stock_pickup_non_select_store');
  }

  return { chosen, choose, confirm };
}
