import { put } from 'redux-saga/effects';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { ApiEndpoints } from '@/network/api-endpoints';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import type { DeliveryChoice } from '@/store/delivery/actions';
import { DeliveryActions } from '@/store/delivery/actions';
import type { RootState } from '@/store/root-reducer';
import { CartsSaga } from '../cart';
import { defineCalls, send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';

/** How and where a cart is delivered. */
export const DeliverySaga = defineCalls(DeliveryActions, {
  setDeliveryMode: {
    mode: 'latest',
    record: ApiEndpoints.setDeliveryModeApi,
    path: ({ payload }) => ({ cartId: payload.cartId }),
    query: deliveryQuery,
    afterLoss: { sendAgain: 'It sets the choice.' },
    success: [reloadCarts, dispatch(DeliveryActions.setDeliveryModeSuccess, 'copy'), callback('onSuccess')],
    failure: [dispatch(DeliveryActions.setDeliveryModeFailure, 'wrappedError'), callback('onFail', 'networkError')],
  },
  removeDeliveryMode: {
    mode: 'latest',
    record: ApiEndpoints.removeDeliveryModeApi,
    data: {},
    afterLoss: { sendAgain: 'It sets the choice.' },
    success: [dispatch(DeliveryActions.removeDeliveryModeSuccess, 'copy')],
    failure: [dispatch(DeliveryActions.removeDeliveryModeFailure, 'wrappedError')],
  },
  getDeliveryModeOfCart: {
    mode: 'latest',
    record: ApiEndpoints.getDeliveryModeOfCart,
    data: ({ payload }) => ({ fields: payload?.fields }),
    success: [dispatch(DeliveryActions.getDeliveryModeOfCartSuccess, 'copy'), callback('payload.onSuccess', 'body')],
    failure: [
      dispatch(DeliveryActions.getDeliveryModeOfCartFailure, 'rawError'),
      callback('payload.onFailure', 'networkError'),
    ],
  },
  getAllDeliveryModesForCart: {
    mode: 'latest',
    record: ApiEndpoints.getAllDeliveryModesForCart,
    lists: ['zoneDeliveryModeValues'],
    success: [
      dispatch(DeliveryActions.getAllDeliveryModesForCartSuccess, ({ body, market }) => ({
        data: body,
        baseSiteId: market,
        isSFLockerEnable: BuConfigFlags.isSFLockerEnable(),
      })),
      callback('payload.onSuccess', 'body'),
    ],
    failure: [dispatch(DeliveryActions.getAllDeliveryModesForCartFailure, 'rawError'), callback('payload.onFailure')],
  },

  getDeliveryAddress: {
    mode: 'latest',
    record: ApiEndpoints.getDeliveryAddress,
    query: ({ payload }) => ({ country: payload?.country }),
    lists: ['addresses'],
    success: [dispatch(DeliveryActions.getDeliveryAddressSuccess, 'copy'), callback('payload.onSuccess', 'body')],
    failure: [dispatch(DeliveryActions.getDeliveryAddressFailure, 'rawError'), callback('payload.onFailure')],
  },
  setDeliveryAddress: {
    mode: 'latest',
    record: ApiEndpoints.setDeliveryAddress,
    path: ({ payload }) => ({ cartId: payload.cartId }),
    query: ({ payload }) => ({ addressId: payload.addressId }),
    afterLoss: { sendAgain: 'It sets the choice.' },
    success: [dispatch(DeliveryActions.setDeliveryAddressSuccess, 'copy'), callback('onSuccess')],
    failure: [
      dispatch(DeliveryActions.setDeliveryAddressFailure, 'networkError'),
      callback('onFailure', 'networkError'),
    ],
  },
  setBillingAddress: {
    mode: 'latest',
    record: ApiEndpoints.setBillingAddress,
    path: ({ payload: { cartId, addressId } }) => ({ cartId, addressId }),
    afterLoss: { sendAgain: 'It sets the choice.' },
    success: [dispatch(DeliveryActions.setDeliveryAddressSuccess, 'copy'), callback('onSuccess')],
    failure: [
      dispatch(DeliveryActions.setDeliveryAddressFailure, 'networkError'),
      callback('onFailure', 'networkError'),
    ],
  },
  removeDeliveryAddressOfCart: {
    mode: 'latest',
    record: ApiEndpoints.removeDeliveryAddressOfCart,
    data: {},
    afterLoss: { sendAgain: 'It sets the choice.' },
    success: [dispatch(DeliveryActions.removeDeliveryAddressOfCartSuccess, 'copy'), callback('onSuccess')],
    failure: [
      dispatch(DeliveryActions.removeDeliveryAddressOfCartFailure, 'rawError'),
      callback('onFailure', 'networkError'),
    ],
  },

  getLastusedStore: {
    mode: 'latest',
    record: ApiEndpoints.getLastusedStore,
    data: ({ state }) => ({ orderCountry: countryOfOrder(state) }),
    success: [dispatch(DeliveryActions.getLastusedStoreSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(DeliveryActions.getLastusedStoreFailure, 'networkError'), callback('onFailure', 'networkError')],
  },
  getLastusedAddress: {
    mode: 'latest',
    record: ApiEndpoints.getLastusedAddress,
    path: ({ request }) => ({ deliveryMode: request.deliveryMode ?? '' }),
    success: [dispatch(DeliveryActions.getLastusedAddressSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(DeliveryActions.getLastusedAddressFailure, 'networkError'),
      callback('onFailure', 'networkError'),
    ],
  },
  getLastusedBillingAddress: {
    mode: 'latest',
    steps: billAsLastTime,
    afterLoss: { sendAgain: 'The cart has one billing address, and no list shows the copies.' },
    answersAs: ApiEndpoints.getLastusedBillingAddress,
    success: [dispatch(DeliveryActions.getLastusedBillingAddressSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(DeliveryActions.getLastusedBillingAddressFailure, 'networkError'),
      callback('onFailure', 'networkError'),
    ],
  },
});

function deliveryQuery({ payload, market, state }: Run<{ payload: DeliveryChoice }>) {
  const { deliveryModeId, deliverySlot, storeId, orderCountry, zoneCode, zone } = payload;
  // Lockers are a delivery mode of the app only. To the backend they are home deliveries to a separate country.
  const isLocker = deliveryModeId === 'SFLOCKER';
  const country = marketFacts(market).sendsOrderCountry ? orderCountry : null;
  const isPickup = deliveryModeId?.toLowerCase().includes('pickup');
  const takesZone = !isPickup || state.app.buConfigList?.[market]?.CARTS?.DELIVERYMODE_PASS_ZONECODE_TO_API !== false;
  return {
    deliveryModeId: isLocker ? 'HomeDelivery-tvyhk' : deliveryModeId,
    deliverySlot,
    storeId,
    orderCountry: isLocker && orderCountry != null ? 'SF' : country,
    zoneCode: [zoneCode, takesZone ? zone || null : null],
  };
}

/** Prices depend on the delivery. The caller's callback runs after they are in the store. */
function* reloadCarts({ payload, copy }: Run<{ payload: DeliveryChoice }>): Steps {
  if (payload.callCurrentCartOnly) yield put(CartActions.getACart(copy));
  // Setting the delivery again after this load would overwrite the choice that is being made.
  else if (!payload.skipGetAllCart) yield* CartsSaga.getAllCarts({ payload: { skipSetDeliveryMode: true } });
}

function countryOfOrder(state: RootState): string {
  const { code } = CartSelectors.getCartResponse(state).deliveryMode ?? {};
  const modes = state.delivery.allDeliveryModes?.zoneDeliveryModeValues ?? [];
  return modes.find(({ deliveryMode }) => deliveryMode?.code === code)?.zone?.code?.toUpperCase() ?? '';
}

/** The cart gets a copy of the address, which is not added to the member's address book. */
function* billAsLastTime(run: Run<{ deliveryMode?: string }>): Steps<Reply> {
  const last = yield* send(run, {
    record: ApiEndpoints.getLastusedBillingAddress,
    path: { deliveryMode: run.request.deliveryMode ?? '' },
  });
  // A member who has never been billed gets an empty answer: there is nothing to copy.
  if (Object.keys(last.data || {}).length === 0) return last;
  const copy = yield* send(run, { record: ApiEndpoints.createInvisibleAddress, data: { ...last.data } });
  const { id: addressId = '' } = copy.data;
  let failure: unknown;
  const onFailure = (error: unknown) => {
    failure = error;
  };
  if (!(yield* DeliverySaga.setBillingAddress({ payload: { addressId }, onFailure }))) throw failure;
  return last;
}
