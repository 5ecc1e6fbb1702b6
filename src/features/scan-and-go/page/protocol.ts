// The protocol between the app and the Scan and Go pages: commands, calls and replies.
import { splitAt } from '@/navigation/parse-link';
import { base64ToBytes, bytesToBase64, bytesToText, utf8ToBytes } from '@/platform/crypto';
import type { SagPageMessage } from '@/records/scan-and-go';

export const COMMAND_SCHEME = 'sag://';

/** A command's word is the first of these that it contains: that of "backToIndex" is "back". */
const commandWords = ['scan', 'exit', 'updateQty', 'back', 'payment', 'error', 'newView', 'updateOrderQty'] as const;

export interface SagCommand {
  word?: (typeof commandWords)[number];
  params: URLSearchParams;
  /** The query of the counting commands is a plain number. */
  count: number;
}

export function readCommand(address: string): SagCommand {
  const [head, query] = splitAt(address, address.indexOf('?'));
  const wordIn = (text: string) => commandWords.find((word) => text.includes(word));
  // The query is checked last, or the error "payment declined" would open the payment sheet.
  const word = wordIn(head) ?? wordIn(query);
  return { word, params: new URLSearchParams(query), count: Number(query.split('?')[1]) || 0 };
}

export type PageFunction =
  'addItem' | 'updateMemberNumber' | 'checkStatus' | 'getPaymentConfig' | 'updatePaymentResult';
export type PageArgument = string | boolean | null;

const escapeBreak = (sign: string) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`;

/** A scanned code is untrusted text: nothing in it may end its string. */
const written = (value: PageArgument) =>
  typeof value === 'string'
    ? `'${value.replace(/[\\']/g, '\\$&').replace(/[\n\r\u2028\u2029]/g, escapeBreak)}'`
    : String(value);

/** The script that calls a function of the pages. They expect one of them without a semicolon. */
export const scriptOf = (name: PageFunction, values: PageArgument[]): string =>
  `javascript:${name}(${values.map(written).join(',')})${name === 'updateMemberNumber' ? '' : ';'}`;

/** Encoded as UTF-8: Alipay's results contain Chinese. */
export const toBase64 = (text: string): string => bytesToBase64(utf8ToBytes(text));

export type PageReply = { isSuccess: boolean; message: SagPageMessage };

/**
 * Replies are Base64 of URI-encoded JSON; only a payment configuration is not URI-encoded. Undefined for an empty one.
 */
export function readReply(data: string, lastCall?: PageFunction): PageReply | undefined {
  const unreadable = { isSuccess: false, message: {} };
  if (!data || data === 'undefined') return unreadable;
  try {
    const text = bytesToText(base64ToBytes(data));
    const json = lastCall === 'getPaymentConfig' ? text : decodeURIComponent(text);
    if (!json) return undefined;
    const message: SagPageMessage = JSON.parse(json);
    return typeof message === 'object' ? { isSuccess: (message.responseCode ?? '00') === '00', message } : unreadable;
  } catch {
    return unreadable;
  }
}

/** The pages reply with `window.postMessage`. */
export const WEBVIEW_INJECTED = `window.postMessage = function (data) {
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(String(data));
  else window.parent.postMessage(String(data), '*');
}; true;`;
