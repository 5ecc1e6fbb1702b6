import { ModeCode } from '../mode-codes';

/** The data for a page. */
export interface PageFacts {
  modeCode: string;
  fields: Record<string, string | undefined>;
  totalPrice?: string;
  language?: string;
  /** The origin of the commerce backend. */
  commerceHost: string;
  /** Used when the order contains no key. */
  kBankKey?: string;
  /** A message of the catalogue. */
  template(code: string): string;
}

/** Replaces the first placeholder of each name. */
const fill = (template: string, values: Record<string, string | undefined>) =>
  Object.entries(values).reduce((text, [name, value = '']) => text.replace(`\${${name}}`, () => value), template);

const walletPage = (code: string, { template, fields, language }: PageFacts) =>
  fill(template(code), { sessionId: fields.sessionId, locale: language?.includes('en') ? 'en_US' : 'zh_HK' });

const attributes = (values: Record<string, string | undefined>) =>
  Object.entries(values)
    .map(([name, value = '']) => `${name}="${value.replace(/[&"<>]/g, (sign) => `&#${sign.charCodeAt(0)};`)}"`)
    .join(' ');

/** The card form posts here, and the answer is JSON with the next address. */
export const kBankCardPath = '/api/v2/tvyth/checkout/payment/KBank/give';

function kBankPage({ modeCode, fields, totalPrice, commerceHost, kBankKey }: PageFacts): string {
  const isQr = modeCode === ModeCode.kBankQr;
  const path = isQr ? '/api/v2/tvyth/checkout/payment/KBank/return' : `${kBankCardPath}?fields=CHECKOUT_PAYMENTGATEWAY`;
  const script = attributes({
    type: 'text/javascript',
    src: fields.uiJsPath,
    'data-apikey': fields.apiKey || kBankKey,
    'data-amount': totalPrice,
    'data-currency': 'THB',
    'data-payment-methods': isQr ? 'qr' : 'card',
    'data-name': fields.name,
    'data-mid': fields.dccmId,
    ...(fields.orderId && { 'data-order-id': fields.orderId }),
  });
  const hidden = (name: string, value?: string) => `<input ${attributes({ type: 'hidden', id: name, name, value })}>`;
  return [
    '<!DOCTYPE html><html><head><meta name="viewport" content="width=device-width">',
    '<title>Integration Payment Testing</title></head><body onload="KPayment.show()">',
    `<form ${attributes({ method: 'POST', action: commerceHost + path })}><script ${script}></script>`,
    hidden('payId', fields.payId),
    hidden('mode', isQr ? 'qr' : 'token'),
    '</form></body></html>',
  ].join('');
}

/** The page that the app builds for a provider without one. Empty when its template is missing. */
export function buildPage(facts: PageFacts): string {
  const { integrationJS, sessionID, html = '' } = facts.fields;
  switch (facts.modeCode) {
    case ModeCode.amex2:
      return fill(facts.template('Amex2HTML'), { integrationJS, sessionId: sessionID });
    case ModeCode.payMe:
      return walletPage('PaymeHTML', facts);
    case ModeCode.weChatPay:
      return walletPage('WechatPayHTML', facts);
    case ModeCode.kBankCard:
    case ModeCode.kBankQr:
      return kBankPage(facts);
    default:
      return html;
  }
}
