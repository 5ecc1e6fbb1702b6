import { put } from 'redux-saga/effects';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { OrderEntryWsDTO } from '@/records/cart';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import type { FieldsOf } from '@/store/request-types';
import { SubscriptionActions } from '@/store/subscription/actions';
import { UserSelectors } from '@/store/user-selectors';
import { sendToCart } from '../cart/adding';
import { requireOpenBag } from '../cart/open-bag';
import { defineCalls, send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';

const unitsOf = (lines: OrderEntryWsDTO[] | undefined, code: string | undefined): number =>
  (lines ?? []).reduce((units, { product, quantity = 0 }) => units + (product?.code === code ? quantity : 0), 0);

/** Whether the bag holds more of the product than at the press. */
function* learnAdded(run: Run<FieldsOf<typeof SubscriptionActions.addSubscriptionProduct>>): Steps<Reply | false> {
  const code = run.payload.parameters.product?.code;
  const { data } = yield* send(run, { record: ApiEndpoints.getMiniACartApi, lists: ['entries'] });
  const quantity = unitsOf(data.entries, code);
  const quantityAdded = quantity - unitsOf(CartSelectors.getCartResponse(run.state).entries, code);
  return quantityAdded > 0 && { status: 200, data: { statusCode: 'success', quantity, quantityAdded } };
}

/** Products that are delivered regularly. */
export const SubscriptionSaga = defineCalls(SubscriptionActions, {
  createSubscriptionCart: {
    mode: 'latest',
    record: ApiEndpoints.createSubscriptionCartApi,
    path: ({ payload: { baseSiteId, userId } }) => ({ baseSiteId, userId }),
    data: ({ payload: { toMergeCartGuud, fields } }) => ({ toMergeCartGuud, fields }),
    success: [dispatch(SubscriptionActions.createSubscriptionCartSuccess, 'copy')],
    failure: [dispatch(SubscriptionActions.createSubscriptionCartFailure, 'wrappedError')],
    afterLoss: { sendAgain: 'A member has one such cart.' },
  },
  getSubscriptionCart: {
    mode: 'latest',
    record: ApiEndpoints.getSubscriptionCartApi,
    path: ({ payload: { baseSiteId, userId } }) => ({ baseSiteId, userId }),
    data: ({ payload: { savedCartsOnly, currentPage, pageSize, fields } }) => ({
      savedCartsOnly,
      currentPage,
      pageSize,
      fields,
    }),
    success: [dispatch(SubscriptionActions.getSubscriptionCartSuccess, 'copy')],
    failure: [dispatch(SubscriptionActions.getSubscriptionCartFailure, 'wrappedError')],
  },
  addSubscriptionProduct: {
    mode: 'latest',
    before: [requireOpenBag],
    steps: (run) => sendToCart(run, { record: ApiEndpoints.cartsEntriesApi, data: { ...run.payload.parameters } }),
    afterLoss: { learn: learnAdded },
    success: [
      function* ({ payload }): Steps {
        if (payload.callGetACart) yield put(CartActions.getMiniACart({}));
      },
      dispatch(SubscriptionActions.addSubscriptionProductSuccess, 'copy'),
      callback('onSuccess', 'body'),
    ],
    failure: [
      dispatch(SubscriptionActions.addSubscriptionProductFailure, 'wrappedError'),
      callback('onFailure', 'rawError'),
    ],
  },
  getSubscriptionHistoryHk: {
    mode: 'latest',
    when: ({ state }) => Boolean(UserSelectors.oauthToken(state)),
    record: ApiEndpoints.getSubscriptionHistoryApiHK,
    data: ({ payload }) => ({ currentPage: payload?.currentPage, pageSize: payload?.pageSize }),
    success: [dispatch(SubscriptionActions.getSubscriptionHistoryHkSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(SubscriptionActions.getSubscriptionHistoryHkFailure, 'wrappedError'),
      callback('onFailure', 'rawError'),
    ],
  },
});
