import { fieldsOf } from '@/rules/orders/order-response';
import { readResultAddress } from '../return/result-address';
import type { PaymentFlow, PaymentFlowRow } from '../types';
import { atomePayment, linepayPayment, OctopusPayment, paymePayment, wechatPayPayment } from './apps/app-flows';
import {
  embeddedPayment,
  httpPayment,
  isCardMode,
  noPayment,
  OVOPaymentHandler,
  plainPage,
  postedPage,
  whiteLabelPage,
  withoutGateway,
} from './gateway/gateway-flows';
import { ModeCode } from './mode-codes';

const byMode: [code: string, start: PaymentFlow][] = [
  [ModeCode.alipay, postedPage],
  [ModeCode.amex2, whiteLabelPage],
  [ModeCode.kBankCard, embeddedPayment],
  [ModeCode.kBankQr, embeddedPayment],
  [ModeCode.momo, plainPage],
  [ModeCode.ovo, OVOPaymentHandler],
];

/** Wallets that open with the payment's address. Without one nobody can pay. */
const byAddress: typeof byMode = [
  [ModeCode.atome, atomePayment],
  [ModeCode.linePay, linepayPayment],
  [ModeCode.octopus, OctopusPayment],
  [ModeCode.payMe, paymePayment],
  [ModeCode.weChatPay, wechatPayPayment],
];

const rowOf = ([wanted, start]: (typeof byMode)[number]): PaymentFlowRow => ({
  handles: (code) => code === wanted,
  start,
});

/** The first row that matches an order is used. */
export const providerFlows: PaymentFlowRow[] = [
  { handles: (_code, order) => readResultAddress(order.paymentUrl) !== undefined, start: noPayment },
  { handles: (_code, order) => !order.paymentUrl && order.amountToPay?.value === 0, start: noPayment },
  ...byMode.map(rowOf),
  { handles: (code, order) => isCardMode(code) && Boolean(fieldsOf(order).html), start: embeddedPayment },
  { handles: (_code, order) => !order.paymentUrl, start: withoutGateway },
  ...byAddress.map(rowOf),
  { handles: () => true, start: httpPayment },
];
