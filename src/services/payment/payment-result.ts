import { ApiEndpoints } from '@/network/api-endpoints';
import { NetworkError } from '@/network/network-error';
import type { MoMoReturn, PaymentReturn } from '@/records/order-payment';
import { PaymentActions } from '@/store/payment/actions';
import { type CallRequest, defineCalls, send } from '../engine/define-calls';
import { formText } from '../engine/form-text';
import { isRealAnswer } from '../engine/real-answer';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, type Steps, stepIf } from '../engine/steps';
import { readOrder } from '../orders/order-results';
import { withExactQuery } from './exact-query';
import { isPaid, requirePaid } from './is-paid';
import { underlyingRequest } from './underlying-request';

const notifySuccess = callback('payload.onSuccess', 'body', underlyingRequest);
const notifyFailure = callback('payload.onFailure', 'networkError');
/** The redirects mostly end at a web page, which has no fields. */
const fieldsOfAnswer = (run: Run) => (typeof run.body === 'object' ? run.copy : {});

const notify = (run: Run<{ payload: PaymentReturn }>): Steps<Reply> =>
  send(run, { path: providerPath(run.payload.pspCode), endsAtPage: true, ...notification(run.payload) });

/**
 * What became of a payment whose notification got no answer. A wallet's approval pays once, so it is handed over again,
 * with the key of the first time. A provider may refuse it then although the first one has paid: only the order tells.
 * Any other return makes the backend ask the provider, and may do so twice.
 */
function* findPayment(run: Run<{ payload: PaymentReturn }>): Steps<Reply> {
  const { orderNumber } = run.payload;
  if (!orderNumber) return yield* notify(run);
  const paid = endingAt(`/orderConfirmation/${orderNumber}`);
  if (yield* isPaid(run, orderNumber)) return paid;
  run.repeat();
  try {
    yield* notify(run);
  } catch {
    // Lost again, or refused.
  }
  const { status } = yield* readOrder(run, orderNumber);
  if (status === 'CANCELLED') return endingAt(`/notPaid?errorCode=&orderCode=${orderNumber}`);
  yield* requirePaid(run, orderNumber);
  return paid;
}

/** An answer whose redirects have ended at this address. */
const endingAt = (responseURL: string): Reply => Object.assign({ status: 200, data: {} }, { request: { responseURL } });

/** What happens between a placed order and a paid one. */
export const paymentResultCalls = defineCalls(PaymentActions, {
  postNotifyFromPayment: {
    steps: notify,
    afterLoss: { findResult: findPayment },
    success: [notifySuccess, dispatch(PaymentActions.postNotifyFromPaymentSuccess, fieldsOfAnswer)],
    failure: [notifyFailure, dispatch(PaymentActions.postNotifyFromPaymentFailure, 'wrappedError')],
  },
  getOrderPaySuccess: {
    record: ApiEndpoints.getOrderPaySuccessApi,
    path: ({ payload }) => ({ code: payload.payload }),
    data: {},
    success: [
      stepIf(({ body }) => body?.success === true, callback('payload.onSuccess')),
      stepIf(({ body }) => body?.success !== true, callback('payload.onFailure')),
      dispatch(PaymentActions.getOrderPaySuccessSuccess, 'copy'),
    ],
    // No callback: a failed poll says nothing about the payment, and the next one follows.
    failure: [dispatch(PaymentActions.getOrderPaySuccessFailure, 'wrappedError')],
  },

  getVerifiyOVOMobileNumber: {
    record: ApiEndpoints.verifiyOVOMobileNumber,
    check: isRealAnswer,
    path: ({ payload }) => ({ mobileNumber: payload.mobileNumber }),
    data: {},
    success: [notifySuccess, dispatch(PaymentActions.getVerifiyOVOMobileNumberSuccess, 'copy')],
    failure: [notifyFailure, dispatch(PaymentActions.getVerifiyOVOMobileNumberFailure, 'wrappedError')],
  },
  getOVOPaymentPush: {
    record: ApiEndpoints.getOVOPaymentPush,
    path: ({ payload }) => ({ payId: payload.payId }),
    data: {},
    success: [notifySuccess, dispatch(PaymentActions.getOVOPaymentPushSuccess, 'copy')],
    failure: [notifyFailure, dispatch(PaymentActions.getOVOPaymentPushFailure, 'wrappedError')],
  },

  verifyBackEndReturn: {
    isRead: true,
    record: ApiEndpoints.verifyBackEndReturnApi,
    path: ({ payload }) => providerPath(payload.pspCode),
    data: ({ payload: { message, headers } }) => ({ message, headers }),
    success: [dispatch(PaymentActions.verifyBackEndReturnSuccess)],
    failure: [dispatch(PaymentActions.verifyBackEndReturnFailure, 'wrappedError')],
  },
  verifyFrontEndReturn: {
    isRead: true,
    record: ApiEndpoints.verifyFrontEndReturnApi,
    data: ({ payload: { checkoutId, transactionId } }) => ({ checkoutId, transactionId }),
    success: [dispatch(PaymentActions.verifyFrontEndReturnSuccess, 'copy')],
    failure: [dispatch(PaymentActions.verifyFrontEndReturnFailure, 'wrappedError')],
  },
});

// A provider's code and its data come from a link that anybody can write, and the request carries the member's token.
// So the code is always one segment of the path, and the data never leave the query.

function providerPath(pspCode = '') {
  if (/^\.{0,2}$/.test(pspCode)) throw new NetworkError({ code: 'UNKNOWN_PAYMENT_PROVIDER' });
  return { pspCode: encodeURIComponent(pspCode) };
}

/** A provider's query unchanged, but without a fragment and without braces, which would count as placeholders. */
function providerQuery(linkData: string): string {
  if (!linkData.startsWith('?')) return linkData && `?${encodeURIComponent(linkData)}`;
  return linkData.replace(/#.*/s, '').replace(/[{}]/g, encodeURIComponent);
}

/** Each provider reports in its own way. Only GoPay's code is case-insensitive. */
function notification({ pspCode, linkData, encryptedPayload }: PaymentReturn): CallRequest {
  const record = ApiEndpoints.postNotifyFromPaymentApi;
  if (pspCode.toUpperCase() === 'GOPAY') return { record: withExactQuery(record, [['order_id', linkData]]), data: {} };
  if (pspCode === 'AndroidPay' || pspCode === 'CyberSource') {
    return { record, data: formText({ orderId: String(linkData), encryptedPayload }) };
  }
  if (pspCode === 'MoMoPay') {
    const { momoPayId, phonenumber, momoToken, momoSkus } = linkData as MoMoReturn;
    const values = { payId: momoPayId, customerNumber: phonenumber, appData: momoToken, skus: momoSkus };
    return { record: withExactQuery(record, Object.entries(values)) };
  }
  return { record: { ...record, api: record.api + providerQuery(String(linkData ?? '')) }, data: {} };
}
