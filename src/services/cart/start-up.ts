import { put, select } from 'redux-saga/effects';
import { PerfTraceName, traceEventStart, traceEventStop } from '@/analytics/perf-trace-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ApiEndpoints } from '@/network/api-endpoints';
import { NetworkError } from '@/network/network-error';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { DeliveryActions } from '@/store/delivery/actions';
import { FreeSampleActions } from '@/store/free-sample/actions';
import { LoadingActions } from '@/store/loading/actions';
import { PdpActions } from '@/store/pdp/actions';
import { defineCalls } from '../engine/define-calls';
import type { RequestFields, Run } from '../engine/run';
import { callback, dispatch, loading, type Steps } from '../engine/steps';
import { repairProfile } from '../member/profile';
import { cartLoadCalls } from './loading';

const stopTrace = () => traceEventStop(PerfTraceName.CART_START);

export const bagStartCalls = defineCalls(CartActions, {
  mybagInit: {
    steps: startBag,
    success: [
      stopTrace,
      dispatch(CartActions.mybagInitDone, () => true),
      loading(false),
      callback('payload.onSuccess'),
    ],
    failure: [
      stopTrace,
      dispatch(CartActions.mybagInitDone, () => true),
      loading(false),
      callback('payload.onFailure'),
    ],
  },
  updateClpe: {
    record: ApiEndpoints.updateClpeApi,
    path: ({ payload }) => ({ cartId: payload?.cartId }),
    data: {},
  },
  validateCart: {
    record: ApiEndpoints.validateCart,
    path: ({ payload }) => ({ cartId: payload.cartId }),
    data: ({ payload: { validation, paymentMode, paymentDetailsId, storeId, useEnrolledCard } }) => ({
      validation,
      paymentMode,
      paymentDetailsId,
      // The backend takes null for a choice here, but not for these two.
      storeId: storeId ?? undefined,
      useEnrolledCard: useEnrolledCard ?? undefined,
    }),
    success: [dispatch(CartActions.validateCartSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(CartActions.validateCartFailure, ({ networkError }) => ({ ...networkError })),
      callback('onError', ({ payload, errorResponse, networkError }) =>
        payload?.fullError ? errorResponse?.data : networkError,
      ),
    ],
  },
  getCartCount: {
    before: [repairProfile('saga inboxcount')],
    record: ApiEndpoints.getCartCountApi,
    success: [dispatch(CartActions.getCartCountSuccess, 'copy')],
    failure: [dispatch(CartActions.getCartCountFailure, 'wrappedError')],
  },
});

/** Loads everything that the bag shows. Only its carts and their errors are waited for. */
function* startBag({ payload, cartId }: Run): Steps {
  traceEventStart(PerfTraceName.CART_START);
  if (cartId && BuConfigFlags.isEnableCLPE() && payload.needToTriggerCLPE)
    yield* bagStartCalls.updateClpe({ payload: {} });
  if (!payload.isRefreshing) yield put(LoadingActions.isLoading(true));
  yield put(CartActions.mybagInitDone(false));
  yield put(CartActions.updateRedux({ onNextPrescriptionNotSubmitError: false }));

  // All calls below have the cart in their path: a shopper without one gets one first.
  if (!cartId) {
    yield* loadCarts(payload);
    if (!CartSelectors.cartId(yield select())) throw new NetworkError({ code: 'NO_CART' });
  }
  yield put(DeliveryActions.getAllDeliveryModesForCart(''));
  yield put(PdpActions.getProductPaymentDeliveryList(''));
  if (BuConfigFlags.myBagShowSaveForLater()) yield put(CartActions.getNextTimePurchaseList(''));
  if (BuConfigFlags.myBagShowProductRedemption()) yield put(CartActions.getRedemptionProductList(''));
  if (BuConfigFlags.myBagShowProductSample()) yield put(FreeSampleActions.getFreeSampleList(''));

  if (cartId && payload.refreshAllCart) yield* loadCarts(payload);
  yield* bagStartCalls.validateCart({
    payload: { validation: payload.validation ?? 'CART_PAGE' },
    onSuccess: payload.validateCartonSuccess,
    onError: payload.validateCartonFail,
  });
}

function* loadCarts({ isSubscription, selectedPickUpStore = null }: RequestFields): Steps {
  yield* cartLoadCalls.getAllCarts({
    payload: { isFull: isSubscription === true, getNearStore: true, selectedPickUpStore },
  });
}
