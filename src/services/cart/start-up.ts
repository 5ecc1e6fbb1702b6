import { put, select } from 'redux-saga/effects';
import { PerfTraceName, traceEventStart, traceEventStop } from '@/analytics/perf-trace-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ApiEndpoints } from '@/network/api-endpoints';
import { NetworkError } from '@/network/network-error';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { DeliveryActions } from '@/store/delivery/actions';
import { FreeSampleActions } from '@/store/free-sample/actions';
import { PdpActions } from '@/store/pdp/actions';
import type { FieldsOf } from '@/store/request-types';
import { defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { repairProfile } from '../member/profile';
import { cartLoadCalls } from './loading';

type BagStart = FieldsOf<typeof CartActions.mybagInit>;

const stopTrace = () => traceEventStop(PerfTraceName.CART_START);

export const bagStartCalls = defineCalls(CartActions, {
  mybagInit: {
    isRead: true,
    underOverlay: ({ payload }) => !payload.isRefreshing,
    steps: startBag,
    success: [stopTrace, dispatch(CartActions.mybagInitDone, () => true), callback('payload.onSuccess')],
    failure: [stopTrace, dispatch(CartActions.mybagInitDone, () => true), callback('payload.onFailure')],
  },
  updateClpe: {
    record: ApiEndpoints.updateClpeApi,
    path: ({ payload }) => ({ cartId: payload?.cartId }),
    data: {},
    afterLoss: { ignore: 'The bag opens without it, and asks for it the next time.' },
  },
  validateCart: {
    isRead: true,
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
      ({ payload, request, errorResponse, networkError }) =>
        request.onError?.(payload.fullError ? errorResponse?.data : networkError),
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
function* startBag({ payload, cartId }: Run<BagStart>): Steps {
  traceEventStart(PerfTraceName.CART_START);
  if (cartId && BuConfigFlags.isEnableCLPE() && payload.needToTriggerCLPE)
    yield* bagStartCalls.updateClpe({ payload: {} });
  yield put(CartActions.mybagInitDone(false));
  yield put(CartActions.updateRedux({ onNextPrescriptionNotSubmitError: false }));

  // All calls below have the cart in their path: a shopper without one gets one first.
  if (!cartId) {
    yield* loadCarts(payload);
    if (!CartSelectors.cartId(yield select())) throw new NetworkError({ code: 'NO_CART' });
  }
  yield put(DeliveryActions.getAllDeliveryModesForCart());
  yield put(PdpActions.getProductPaymentDeliveryList());
  if (BuConfigFlags.myBagShowSaveForLater()) yield put(CartActions.getNextTimePurchaseList(''));
  if (BuConfigFlags.myBagShowProductRedemption()) yield put(CartActions.getRedemptionProductList(''));
  if (BuConfigFlags.myBagShowProductSample()) yield put(FreeSampleActions.getFreeSampleList(''));

  if (cartId && payload.refreshAllCart) yield* loadCarts(payload);
  yield* bagStartCalls.validateCart({
    payload: { validation: payload.validation ?? 'CART_PAGE' },
    onSuccess: payload.validateCartonSuccess,
    onError: (error) => payload.validateCartonFail?.(error as NetworkError),
  });
}

function* loadCarts({ isSubscription, selectedPickUpStore = null }: BagStart['payload']): Steps {
  yield* cartLoadCalls.getAllCarts({
    payload: { isFull: isSubscription === true, getNearStore: true, selectedPickUpStore },
  });
}
