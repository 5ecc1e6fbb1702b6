import { Dialogs } from '@/alerts/dialogs';
import { ApplePay, type WalletToken } from '@/platform/apple-pay';
import { bytesToBase64, utf8ToBytes } from '@/platform/crypto';
import { GooglePay } from '@/platform/google-pay';
import { getPaymentOutTradeOrderId } from '@/rules/bag/totals';
import { orderNumberOf } from '@/rules/orders/order-response';
import { ask } from '@/store/ask';
import { PaymentActions } from '@/store/payment/actions';
import { underOverlay } from '@/store/under-overlay';
import { placeOrder } from '../../order/place-order';
import { paymentReturn } from '../../return/payment-return';
import type { OwnOrderFlow, PaymentFuncParameters } from '../../types';
import { initAndroidpayData, initApplepayData, modeOfNetwork } from './wallet-requests';

/** Orders with the card that the wallet gave, and pays. Returns whether it is paid; fails when no order was placed. */
async function handleAppleAndroidpayReturn(parameters: PaymentFuncParameters, token: WalletToken): Promise<boolean> {
  const { cartData, orderPayload, isApplePay = false } = parameters;
  const choice = {
    custCartId: cartData.code ?? orderPayload.custCartId ?? orderPayload.memberCartId,
    paymentModeId: modeOfNetwork(isApplePay, token.network),
  };
  const orderAndPay = async () => {
    const order = await placeOrder(parameters, () =>
      ask((done, failed) => PaymentActions.setPaymentModes(choice, done, failed)),
    );
    const payment = {
      pspCode: isApplePay ? 'CyberSource' : 'AndroidPay',
      linkData: getPaymentOutTradeOrderId(order),
      encryptedPayload: token.paymentData,
    };
    return await paymentReturn(payment, orderNumberOf(order), parameters);
  };
  return underOverlay(orderAndPay, { outlivesPage: true });
}

async function initApplepay(parameters: PaymentFuncParameters): Promise<void> {
  if ((await ApplePay.canUseApplePay()) !== '200') return Dialogs.showLocal('ewallet_device_notsupport_applypay_label');
  if ((await ApplePay.getResource()) !== '200') return Dialogs.showLocal('ewallet_go_wallet_setting_label');
  const token = await ApplePay.requestPayment(initApplepayData(parameters)).catch(() => undefined);
  if (!token) return;
  let isPaid = false;
  try {
    isPaid = await handleAppleAndroidpayReturn(parameters, token);
  } finally {
    ApplePay.complete(isPaid ? 'success' : 'fail');
  }
}

async function initAndroidpay(parameters: PaymentFuncParameters): Promise<void> {
  const request = initAndroidpayData(parameters);
  // In test builds too.
  GooglePay.setEnvironment(GooglePay.ENVIRONMENT_PRODUCTION);
  const { allowedCardNetworks } = request.cardPaymentMethod;
  const isReady = await GooglePay.isReadyToPay(allowedCardNetworks, ['PAN_ONLY', 'CRYPTOGRAM_3DS']).catch(() => false);
  if (!isReady) return Dialogs.showLocal('checkout_payment_googlePay_not_ready');
  const [token = '', network] = (await GooglePay.requestPayment(request).catch(() => '')).split('|');
  if (network === undefined) return;
  await handleAppleAndroidpayReturn(parameters, { network, paymentData: bytesToBase64(utf8ToBytes(token)) });
}

/** The phone's wallets select a card first; the order is placed only then. */
export const walletFlows: OwnOrderFlow[] = [
  { handles: ({ isApplePay }) => isApplePay === true, start: initApplepay },
  { handles: ({ isAndroidPay }) => isAndroidPay === true, start: initAndroidpay },
];
