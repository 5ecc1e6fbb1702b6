import type { Proof } from '@/features/wallet';
import { failureOf } from '@/flows/show-failure';
import { NavigationService } from '@/navigation/navigation-service';
import { type KitRequest, TolvaryPayProcessType } from '@/platform/card-kit/types';
import type { PlaceOrderResponse } from '@/records/order-payment';
import type { OneClickCharge } from '@/records/payment';
import { fieldsOf, orderNumberOf } from '@/rules/orders/order-response';
import { ask } from '@/store/ask';
import { OneClickPayActions as Actions } from '@/store/one-click-pay/actions';
import { underOverlay } from '@/store/under-overlay';
import { pendingPayment } from '../../order/pending-payment';
import { showPaymentFailure } from '../../payment-failure';
import { openPaid } from '../../show-result/open-result';
import { endSignUpPayment } from '../../show-result/show-result';
import type { ResultRoute } from '../../types';
import { type KitSession, kitSession } from './kit-session';

export const TolvaryPayInAppPurchaseType = {
  CheckoutNormal: 'CheckoutNormal',
  CheckoutEPrepayRecharge: 'CheckoutEPrepayRecharge',
  CheckoutEGift: 'CheckoutEGift',
} as const;

export interface TolvaryPayPurchaseRequest {
  placeOrderData: PlaceOrderResponse;
  /** Sent with the charge: the card's token, its masked number, and the member's proof of identity. */
  payloadRequest: { cardId: string; bankCode?: string } & Proof;
  /** One of `TolvaryPayInAppPurchaseType`. */
  checkoutType?: string;
  rechargeAmount?: string;
  orderData?: { receiverEmail?: string };
}

const isCharged = ({ amount, transactionId, approvalCode, isPaid }: OneClickCharge) =>
  isPaid || Boolean(amount && transactionId && approvalCode);

function resultRouteOf({ checkoutType, rechargeAmount, orderData }: TolvaryPayPurchaseRequest): ResultRoute {
  if (checkoutType === TolvaryPayInAppPurchaseType.CheckoutEPrepayRecharge) {
    return { thankYouPageNavigate: 'OffineRecharge', thankYouPageNavigatePayload: { isPayment: true, rechargeAmount } };
  }
  if (checkoutType === TolvaryPayInAppPurchaseType.CheckoutEGift) {
    const thankYouPageNavigatePayload = { receiverEmail: orderData?.receiverEmail };
    return { thankYouPageNavigate: 'EgiftSendThankyou', thankYouPageNavigatePayload };
  }
  return {};
}

function openResult(purchase: TolvaryPayPurchaseRequest, checkoutOrderNumber: string): void {
  if (endSignUpPayment({ kind: 'paid', orderNumber: checkoutOrderNumber }, pendingPayment.get() ?? {})) return;
  NavigationService.popToTop();
  openPaid(checkoutOrderNumber, resultRouteOf(purchase));
}

/**
 * Exchanges messages with the kit and the bank until the card is charged. Resolves with the order's number, or with
 * undefined when the member leaves.
 */
async function charge({ kit, relay }: KitSession, purchase: TolvaryPayPurchaseRequest): Promise<string | undefined> {
  const { placeOrderData: order, payloadRequest } = purchase;
  const merchantTradeNo = fieldsOf(order).payID ?? '';
  let orderNo = orderNumberOf(order);
  let orderCode = '';

  const openDialogue = () =>
    kit.openPurchase({
      cardId: payloadRequest.cardId,
      maskedPAN: payloadRequest.bankCode,
      amount: order.amountToPay?.formattedValue ?? '',
    });
  const send = ({ kind, payload }: KitRequest) =>
    ask((done, failed) =>
      kind === 'submitPaymentOTP'
        ? Actions.postOneClickPayChargeAppStatus({ merchantTradeNo, orderCode, payload }, done, failed)
        : Actions.postOneClickPayChargeApp(
            { payload, ...payloadRequest, merchantTradeNo, orderCode: orderNo },
            done,
            failed,
          ),
    );

  openDialogue();
  for (let request = await kit.nextRequest(); request; request = await kit.nextRequest()) {
    const step = request;
    const isCode = step.kind === 'submitPaymentOTP';
    let answer: OneClickCharge;
    try {
      answer = await underOverlay(() => send(step), { outlivesPage: true });
    } catch (error) {
      if (!isCode) throw error;
      showPaymentFailure(error);
      continue;
    }
    if (answer.statusCode !== '200') throw failureOf('tolvaryPay_error_declined');
    orderNo = answer.orderNo || orderNo;
    orderCode = answer.orderNoWithBUCode || orderCode;

    const toKit = answer.payload ? relay(answer, TolvaryPayProcessType.inAppPurchase) : undefined;
    if (isCharged(answer)) {
      // The order is paid, whatever the kit makes of the answer.
      toKit?.catch(() => {});
      return orderNo;
    }
    await toKit;
    if (isCode) openDialogue();
    else if (!toKit) throw failureOf('tolvaryPay_error_unconfirmed');
  }
  return undefined;
}

/** Pays a placed order and opens its result page. Resolves with whether it is paid: the shopper may leave the kit. */
export async function payInKit(purchase: TolvaryPayPurchaseRequest): Promise<boolean> {
  const session = await kitSession();
  const orderNumber = await charge(session, purchase).finally(session.kit.close);
  if (orderNumber !== undefined) openResult(purchase, orderNumber);
  return orderNumber !== undefined;
}
