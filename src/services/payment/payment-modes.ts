/*
 * Describes as data the requests that list, set and remove a payment method and load the payment
 * lists and images. An entry pairs an endpoint record with functions that pick fields from the
 * action's payload, then lists what follows a success or a failure: store actions and the caller's
 * callbacks. A callback is looked up by its path, so it matters whether a caller puts it inside
 * the payload or beside it on the action.
 */
import { ApiEndpoints } from '@/network/api-endpoints';
import { PaymentActions } from '@/store/payment/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';

/** The payment methods, and the one that a cart has. Without a cart's code a request is about the current one. */
export const paymentModeCalls = defineCalls(PaymentActions, {
  getPaymentModes: {
    record: ApiEndpoints.getPaymentModesApi,
    lists: ['paymentModes'],
    // The action may come without a payload, and cartId is then undefined. A payload of {
    // memberCartId: 'm' } gives { cartId: 'm' }.
    path: ({ payload }) => ({ cartId: payload?.memberCartId }),
    data: {},
    success: [dispatch(PaymentActions.getPaymentModesSuccess, 'copy'), callback('payload.onSuccess', 'body')],
    failure: [
      dispatch(PaymentActions.getPaymentModesFailure, 'wrappedError'),
      callback('payload.onFailure', 'networkError'),
    ],
  },
  setPaymentModes: {
    record: ApiEndpoints.setPaymentModesApi,
    // Unlike the entry above, this one needs a payload. The fallback applies to null and undefined
    // only: { custCartId: 'c' } gives 'c', but an empty memberCartId stays empty.
    path: ({ payload }) => ({ cartId: payload.memberCartId ?? payload.custCartId }),
    // The fields are picked by name so that the cart codes, which share the payload, stay out of
    // the query.
    query: ({ payload: { paymentModeId, subPaymentGateway, useEnrolledCard } }) => ({
      paymentModeId,
      subPaymentGateway,
      useEnrolledCard,
    }),
    afterLoss: { sendAgain: 'It sets the choice.' },
    success: [callback('onSuccess'), dispatch(PaymentActions.setPaymentModesSuccess)],
    failure: [callback('onFailure', 'networkError'), dispatch(PaymentActions.setPaymentModesFailure, 'wrappedError')],
  },
  removePaymentMode: {
    record: ApiEndpoints.removePaymentModeApi,
    // Reads memberCartId alone; a custCartId in the payload has no effect here.
    path: ({ payload }) => ({ cartId: payload?.memberCartId }),
    data: {},
    afterLoss: { sendAgain: 'It sets the choice.' },
    success: [dispatch(PaymentActions.removePaymentModeSuccess), callback('payload.onSuccess')],
    failure: [
      dispatch(PaymentActions.removePaymentModeFailure, 'wrappedError'),
      callback('payload.onFailure', 'networkError'),
    ],
  },

  getPaymentList: {
    record: ApiEndpoints.paymentListAPI,
    // The type selects the list through the path, so it is left out of the data below.
    path: ({ payload }) => ({ type: payload.type }),
    data: ({ payload: { isBankDay, platform } }) => ({ isBankDay, platform }),
    success: [dispatch(PaymentActions.getPaymentListSuccess, 'copy')],
    failure: [dispatch(PaymentActions.getPaymentListFailure, 'wrappedError')],
  },
  getPaymentImageList: {
    record: ApiEndpoints.paymentImageListAPI,
    lists: ['data'],
    // An empty type is omitted instead of being sent as an empty value. With { type: 'CVS' } the
    // data equal those of getCVSModes, which uses the same record but reports to actions of its
    // own.
    data: ({ payload }) => (payload?.type ? { type: payload.type } : {}),
    success: [
      dispatch(PaymentActions.getPaymentImageListSuccess, 'copy'),
      callback('onSuccess'),
      callback('payload.onSuccess'),
    ],
    failure: [dispatch(PaymentActions.getPaymentImageListFailure, 'wrappedError'), callback('onFailure')],
  },
  getCVSModes: {
    record: ApiEndpoints.paymentImageListAPI,
    data: { type: 'CVS' },
    lists: ['data'],
    success: [dispatch(PaymentActions.getCVSModesSuccess, 'copy'), callback('payload.onSuccess')],
    failure: [
      dispatch(PaymentActions.getCVSModesFailure, 'wrappedError'),
      callback('payload.onFailure', 'networkError'),
    ],
  },
});
