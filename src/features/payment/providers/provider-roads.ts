import type { Road, RoadRow } from '../dispatch/types';
import { readResultAddress } from '../results/result-address';
import { atomePayment, linepayPayment, OctopusPayment, paymePayment, wechatPayPayment } from './app-roads';
import {
  embeddedPayment,
  httpPayment,
  isCardMode,
  noPayment,
  OVOPaymentHandler,
  plainPage,
  postedPage,
  whiteLabelPage,
} from './gateway-roads';
import { ModeCode } from './mode-codes';
import { fieldsOf } from './order-fields';

const byMode: [code: string, road: Road][] = [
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

export const providerRoads: RoadRow[] = [
  { takes: (_code, order) => readResultAddress(order.paymentUrl) !== undefined, road: noPayment },
  { takes: (_code, order) => !order.paymentUrl && order.amountToPay?.value === 0, road: noPayment },
  ...byMode.map(([wanted, road]): RoadRow => ({ takes: (code) => code === wanted, road })),
  { takes: (code, order) => isCardMode(code) && Boolean(fieldsOf(order).html), road: embeddedPayment },
  { takes: (_code, order) => !order.paymentUrl, road: noPayment },
  { takes: () => true, road: httpPayment },
];
