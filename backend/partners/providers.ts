import type { PlacedOrder } from '../calls/payment/settle';
import { cardMode, gatewayNames, paymentIconName } from '../shop/payment-modes';

/** The wallets whose pages end in a link back into the app, and the path of that link. */
const returnPaths: Record<string, (order: PlacedOrder) => string> = {
  GoPay: ({ cart }) => `goPaySuccess?order_id=${cart.code}`,
  WeChatPay: ({ payment }) => `wechatPaySuccess?payId=${payment.id}`,
  PayMe: ({ payment }) => `paymeSuccess?payId=${payment.id}`,
  ...Object.fromEntries(
    ['LinePay', 'Octopus', 'Atome'].map((code) => [
      code,
      ({ payment }: PlacedOrder) => `PAYMENTRETURN/${code}?payId=${payment.id}`,
    ]),
  ),
};

const tints: Record<string, string> = {
  Alipay: '#1466D8',
  WeChatPay: '#0A7D3C',
  PayMe: '#C4122F',
  Octopus: '#B85400',
  LinePay: '#0A7D3C',
  Atome: '#2B2B2B',
  GoPay: '#00759B',
};

/** Who takes the money for an order. */
export function providerOf(order: PlacedOrder) {
  const { paymentMode = cardMode, subPaymentGateway = '', market } = order.cart;
  const takesCards = paymentMode === cardMode;
  const path = returnPaths[paymentMode]?.(order);
  return {
    takesCards,
    name: takesCards ? 'Quayside Payments' : (gatewayNames[subPaymentGateway] ?? paymentIconName(paymentMode) ?? ''),
    tint: tints[paymentMode] ?? '#34409B',
    returnLink: path && `tolvary://${market}/${path}`,
  };
}

/** Additional data that a provider requires with an order. */
export function providerFields({ cart }: PlacedOrder, gateway: string): Record<string, string> {
  if (cart.paymentMode === 'Alipay') return { body: `Tolvary order ${cart.code}`, notify_url: `${gateway}/answer` };
  if (cart.paymentMode !== cardMode || cart.market !== 'tvymy') return {};
  // Malaysia's card form is embedded: a page for the app to show, which contains the next address.
  const message = JSON.stringify(JSON.stringify({ paymentUrl: gateway }));
  return { html: `<!DOCTYPE html><title>Payment</title><script>ReactNativeWebView.postMessage(${message})</script>` };
}
