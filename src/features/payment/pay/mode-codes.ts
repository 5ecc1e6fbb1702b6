/** The payment modes that have a flow or a page of their own (`provider-flows.ts`). All others post a form to their gateway. */
export const ModeCode = {
  alipay: 'Alipay',
  amex2: 'Amex2',
  atome: 'Atome',
  kBankCard: 'KBankWhiteLabel',
  kBankQr: 'KBankWhiteLabelQr',
  linePay: 'LinePay',
  momo: 'MoMoPay',
  octopus: 'Octopus',
  onePayQr: 'OnePayQRCode',
  ovo: 'OVO',
  payMe: 'PayMe',
  weChatPay: 'WeChatPay',
} as const;
