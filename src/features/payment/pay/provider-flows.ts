import { fieldsOf } from '../order/order-fields';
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
  [ModeCode.atome, atomePayment],
  [ModeCode.kBankCard, embeddedPayment],
  [ModeCode.kBankQr, embeddedPayment],
  [ModeCode.linePay, linepayPayment],
  [ModeCode.momo, plainPage],
  [ModeCode.octopus, OctopusPayment],
  [ModeCode.ovo, OVOPaymentHandler],
  [ModeCode.payMe, paymePayment],
  [ModeCode.weChatPay, wechatPayPayment],
];

/** The first row that matches an order is used. */
export const providerFlows: PaymentFlowRow[] = [
  { handles: (_code, order) => readResultAddress(order.paymentUrl) !== undefined, start: noPayment },
  { handles: (_code, order) => !order.paymentUrl && order.amountToPay?.value === 0, start: noPayment },
  ...byMode.map(([wanted, start]): PaymentFlowRow => ({ handles: (code) => code === wanted, start })),
  { handles: (code, order) => isCardMode(code) && Boolean(fieldsOf(order).html), start: embeddedPayment },
  { handles: (_code, order) => !order.paymentUrl, start: withoutGateway },
  { handles: () => true, start: httpPayment },
];
