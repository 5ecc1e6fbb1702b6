import { findCart } from '../../bag/find-cart';
import type { Call, Calls } from '../../call';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';
import { findPaymentMode } from '../../shop/payment-modes';
import { failureAddress, findPlacedOrder, isPaid, type PlacedOrder, resultAddress, settlePayment } from './settle';

/**
 * The providers whose return contains the payment token: the display group or code of their mode, and the token's
 * field.
 */
function tokenPayment({ path, body, query }: Call): { mode: string; token?: string } | undefined {
  if (path.pspCode === 'AndroidPay') return { mode: 'ANDROIDPAY', token: body.encryptedPayload };
  if (path.pspCode === 'CyberSource') return { mode: 'APPLEPAY', token: body.encryptedPayload };
  return path.pspCode === 'MoMoPay' ? { mode: 'MoMoPay', token: query.appData } : undefined;
}

function requireMode(call: Call, { cart }: PlacedOrder, wanted: string): void {
  const mode = findPaymentMode(call.market, cart.paymentMode);
  if (mode?.code !== wanted && mode?.displayGroup !== wanted)
    throw new Refusal('E170001', 'The order is paid otherwise');
}

/** Google Pay's tokens come in Base64. */
const isRefused = (token: string | undefined) =>
  !token || [token, Buffer.from(token, 'base64').toString()].some((text) => text.startsWith('declined'));

/** All other returns only contain an order: the provider has told the shop itself whether it is paid. */
function notify(call: Call) {
  const { payId, order_id, orderId } = call.query;
  const order = findPlacedOrder(call, payId ?? order_id ?? orderId ?? call.body.orderId);
  const redirect = (Location: string) => new Response(null, { status: 303, headers: { Location } });
  const wallet = tokenPayment(call);
  if (wallet) {
    const { mode, token } = wallet;
    requireMode(call, order, mode);
    // The wallet's provider takes each token once, and declines it after that. The order stays as it is.
    if (token && order.payment.token === token) return redirect(failureAddress(call, order, 'E170005'));
    order.payment.token = token;
    settlePayment(call, order, isRefused(token) ? 'E170005' : undefined);
  }
  // The shopper may still answer in their OVO app: that is no result yet.
  if (call.path.pspCode === 'OVO' && order.payment.state === 'pending') return {};
  return redirect(resultAddress(call, order));
}

const paidState = (call: Call, id: string | undefined) => ({ success: isPaid(findPlacedOrder(call, id)) });

export const providerReturnCalls = {
  postNotifyFromPaymentApi: notify,
  getOrderPaySuccessApi: (call) => paidState(call, call.path.code),
  verifyFrontEndReturnApi: (call) => paidState(call, call.body.checkoutId),
  verifyBackEndReturnApi: (call) => paidState(call, new URLSearchParams(call.body.message).get('payId') ?? undefined),

  verifiyOVOMobileNumber(call) {
    signedIn(call);
    const { mobileNumber = '' } = call.path;
    if (!/^0?8\d{8,11}$/.test(mobileNumber)) throw new Refusal('E170008', 'OVO does not know this number');
    findCart(call).notes.ovoMobile = mobileNumber;
    return {};
  },
  // The shopper answers in their OVO app at once: declined for a number that ends in 0000, never answered for one that
  // ends in 9999.
  getOVOPaymentPush(call) {
    const order = findPlacedOrder(call, call.path.payId);
    requireMode(call, order, 'OVO');
    const { mobile } = order.payment;
    if (!mobile) throw new Refusal('E170008', 'The order has no OVO number');
    if (!mobile.endsWith('9999')) settlePayment(call, order, mobile.endsWith('0000') ? 'E170005' : undefined);
    return {};
  },
} satisfies Calls;
