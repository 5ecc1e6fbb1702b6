import { delay } from 'redux-saga/effects';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { OrderRecord } from '@/records/order';
import { OrderHistoryActions } from '@/store/order-history/actions';
import { UserType } from '@/store/user-selectors';
import { defineCalls, send } from '../engine/define-calls';
import { orderLists, within } from '../engine/record-lists';
import { callback, dispatch, type Steps } from '../engine/steps';
import { findCancellation, findEnquiry } from './order-results';

/** Orders that failed the backend's checks were never placed. */
const wasPlaced = ({ status }: OrderRecord) => status !== 'CHECKED_INVALID';

export const OrderHistorySaga = defineCalls(OrderHistoryActions, {
  // Typing another letter restarts the delay of the search.
  handleSearchTextInputDelay: {
    mode: 'latest',
    *steps({ request }): Steps {
      yield delay(request.delay_ms);
    },
    success: [callback('completed')],
    afterLoss: { ignore: 'It only waits.' },
  },
  getOnlineOrderHistory: {
    mode: 'latest',
    answersAs: ApiEndpoints.getOnlineOrderHistoryApi,
    *steps(run): Steps {
      const { userId, fields, currentPage, pageSize, sort } = run.payload ?? {};
      const reply = yield* send(run, {
        record: ApiEndpoints.getOnlineOrderHistoryApi,
        path: {
          userId: userId ?? UserType.current,
          fields: fields ?? 'FULL',
          currentPage: currentPage ?? 0,
          pageSize: pageSize ?? 12,
          sort: sort ?? 'byDate',
        },
        lists: ['orders', ...within('orders', orderLists)],
      });
      return { ...reply, data: { ...reply.data, orders: reply.data.orders?.filter(wasPlaced) } };
    },
    success: [dispatch(OrderHistoryActions.getOnlineOrderHistorySuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      callback('onFailure', 'rawError'),
      dispatch(OrderHistoryActions.getOnlineOrderHistoryFailure, 'rawError'),
    ],
    isRead: true,
  },
  getStoreOrderHistory: {
    mode: 'latest',
    record: ApiEndpoints.getStoreOrderHistoryApi,
    path: ({ payload }) => ({
      fields: payload.fields ?? 'DEFAULT',
      startDate: payload.startDate,
      endDate: payload.endDate,
    }),
    success: [dispatch(OrderHistoryActions.getStoreOrderHistorySuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(OrderHistoryActions.getStoreOrderHistoryFailure, 'rawError'), callback('onFailure', 'rawError')],
  },
  submitOrderEnquiry: {
    mode: 'latest',
    record: ApiEndpoints.submitOrderEnquiryApi,
    data: ({ payload }) => payload,
    success: [callback('onSuccess', 'body'), dispatch(OrderHistoryActions.submitOrderEnquirySuccess, 'copy')],
    failure: [
      callback('onFailure', 'networkError'),
      dispatch(OrderHistoryActions.submitOrderEnquiryFailure, 'rawError'),
    ],
    afterLoss: {
      findResult: (run) => findEnquiry(run, run.payload.orderNumber, run.payload.message),
      text: 'enquiry_unconfirmed',
    },
  },
  getSubscriptionHistory: {
    mode: 'latest',
    when: ({ userId }) => userId !== UserType.anonymous,
    record: ApiEndpoints.getSubscriptionHistoryApi,
    data: ({ payload }) => ({ currentPage: payload?.currentPage ?? 0 }),
    success: [dispatch(OrderHistoryActions.getSubscriptionHistorySuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      callback('onFailure', 'rawError'),
      dispatch(OrderHistoryActions.getSubscriptionHistoryFailure, 'rawError'),
    ],
  },
  getOrderHistoryDetails: {
    mode: 'latest',
    record: ApiEndpoints.getOrderHistoryDetails,
    lists: orderLists,
    path: ({ payload }) => ({ code: payload.code }),
    success: [dispatch(OrderHistoryActions.getOrderHistoryDetailsSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(OrderHistoryActions.getOrderHistoryDetailsFailure, 'rawError'),
      callback('onFailure', 'networkError'),
    ],
  },
  getOnlineReturnOrderReview: {
    mode: 'latest',
    record: ApiEndpoints.getOnlineReturnOrderReview,
    lists: ['returnEntries?', ...within('order', orderLists)],
    path: ({ payload }) => ({ code: payload.code }),
    success: [callback('payload.onSuccess', 'body')],
    failure: [callback('payload.onFailure', 'networkError')],
  },
  cancelOrder: {
    mode: 'latest',
    record: ApiEndpoints.cancelOrder,
    path: { fields: 'FULL' },
    data: ({ payload }) => ({ ...payload }),
    success: [
      // The answer may name the order by another number, or not at all: the requested one counts, too.
      dispatch(OrderHistoryActions.cancelOrderSuccess, ({ payload, copy }) => ({
        ...copy,
        code: payload.code,
        trimmedCode: copy.trimmedCode ?? copy.code,
      })),
      callback('onSuccess', 'body'),
    ],
    failure: [dispatch(OrderHistoryActions.cancelOrderFailure, 'rawError'), callback('onFailure', 'networkError')],
    afterLoss: {
      findResult: (run) => findCancellation(run, run.payload.code),
      alsoAfterRefusal: true,
      text: 'cancelOrder_unconfirmed',
    },
  },
  getFieldOptionEnquirySubject: {
    mode: 'latest',
    record: ApiEndpoints.getFieldOptionEnquirySubject,
    success: [dispatch(OrderHistoryActions.getFieldOptionEnquirySubjectSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      callback('onFailure', 'networkError'),
      dispatch(OrderHistoryActions.getFieldOptionEnquirySubjectFailure, 'wrappedError'),
    ],
  },
});
