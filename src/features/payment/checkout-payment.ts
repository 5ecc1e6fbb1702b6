import { Dialogs } from '@/alerts/dialogs';
import { UxcamControl } from '@/analytics/uxcam-control';
import { Interruptions } from '@/navigation/interruptions';
import { orderNumberOf } from '@/rules/orders/order-response';
import { dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { underOverlay } from '@/store/under-overlay';
import { pendingPayment } from './order/pending-payment';
import { placeOrder } from './order/place-order';
import { oneClickFlow } from './pay/one-click/lazy';
import { providerFlows } from './pay/provider-flows';
import { walletFlows } from './pay/wallets/phone-wallets';
import { failPayment } from './payment-failure';
import type { OwnOrderFlow, PaymentFuncParameters } from './types';

/** An order that nobody can pay is not placed. */
const withoutKit: OwnOrderFlow = {
  handles: ({ lacksKit }) => lacksKit === true,
  start: () => Dialogs.showLocal('checkout_payment_notAvailable'),
};

/** The phone wallets, one-click pay, and what this build cannot pay with. */
const ownOrderFlows: OwnOrderFlow[] = [...walletFlows, oneClickFlow, withoutKit];

let isStarting = false;

/** Points, vouchers or stored-value cards cover the whole amount: no wallet is needed. */
const isFree = ({ cartData, orderPayload }: PaymentFuncParameters) =>
  cartData.amountToPay?.value === 0 && !orderPayload.rechargeAmount;

async function orderAndPay(parameters: PaymentFuncParameters): Promise<void> {
  const order = await placeOrder(parameters);
  pendingPayment.placed(orderNumberOf(order));
  const modeCode = order.paymentMode?.code ?? parameters.cartData.paymentMode?.code ?? '';
  const row = providerFlows.find(({ handles }) => handles(modeCode, order));
  if (!row) throw new Error(`No way to pay by "${modeCode}"`);
  await row.start(parameters, order);
}

/**
 * The only function that places and pays an order. It resolves once the provider or the result page is open, or the
 * shopper was told of a failure. A call while another one is starting is ignored.
 */
export async function checkoutPayment(parameters: PaymentFuncParameters): Promise<void> {
  if (isStarting) return;
  isStarting = true;
  const answered = Interruptions.awaitAnswer();
  // Set for every payment: the flag survives a restart, and an abandoned sign-up must not claim the next order.
  dispatch(LoginActions.setIsPurchaseRegister(Boolean(parameters.isPurchaseRegister)));
  pendingPayment.begin(parameters);
  const { paymentMode } = parameters.cartData;
  UxcamControl.paymentProcess(true, paymentMode);
  try {
    const ownFlow = isFree(parameters) ? undefined : ownOrderFlows.find(({ handles }) => handles(parameters));
    await (ownFlow ? ownFlow.start(parameters) : underOverlay(() => orderAndPay(parameters), { outlivesPage: true }));
  } catch (error) {
    UxcamControl.paymentProcess(false, paymentMode);
    await failPayment(parameters, error);
  } finally {
    isStarting = false;
    answered();
  }
}
