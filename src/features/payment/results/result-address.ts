/** What an address at the end of a payment says. */
export type ResultAddress =
  | { kind: 'failed'; orderNumber?: string; errorCode?: string }
  | { kind: 'paid'; orderNumber: string }
  /** A wallet app is done; only the backend knows how it went. */
  | { kind: 'returned'; pspCode: string; query: string };

/** The words by which the wallet apps' return addresses are known, and their providers' codes. */
export const returnMarks = { goPaySuccess: 'GOPAY', wechatPaySuccess: 'WeChatPay', paymeSuccess: 'PayMe' };

function decoded(text: string | undefined): string | undefined {
  try {
    return text ? decodeURIComponent(text) : undefined;
  } catch {
    return text;
  }
}

const parameter = (url: string, name: string) => decoded(new RegExp(`${name}=([^&#]*)`).exec(url)?.[1]);

/** The last segment of a path, whatever query or closing slash follows it. */
const lastSegment = (url: string) =>
  decoded(
    url
      .replace(/[?#].*/s, '')
      .split('/')
      .findLast(Boolean),
  );

/** The first rule that fits decides: an error wins over a confirmation, and that over a wallet app's return. */
export function readResultAddress(url = ''): ResultAddress | undefined {
  if (url.includes('errorCode=')) {
    return { kind: 'failed', orderNumber: parameter(url, 'orderCode'), errorCode: parameter(url, 'errorCode') };
  }
  if (url.includes('orderConfirmation')) {
    // In the path only: a gateway's own address may name in its query where it will send the shopper afterwards.
    const orderNumber = lastSegment(/^[^?#]*orderConfirmation[^/?#]*(\/.*)/s.exec(url)?.[1] ?? '');
    return orderNumber ? { kind: 'paid', orderNumber } : undefined;
  }
  const pspCode = Object.entries(returnMarks).find(([mark]) => url.includes(mark))?.[1];
  if (!pspCode || url.includes('callback_url')) return undefined;
  return { kind: 'returned', pspCode, query: /\?[^#]*/.exec(url)?.[0] ?? '' };
}

/** Where the backend's answer to a notification has ended. Without an error, its last segment is the paid order. */
export function readNotifiedAddress(url = ''): Exclude<ResultAddress, { kind: 'returned' }> | undefined {
  const result = readResultAddress(url);
  if (result && result.kind !== 'returned') return result;
  if (url.includes('errorCode')) return { kind: 'failed' };
  const orderNumber = lastSegment(url.replace(/^\w+:\/\/[^/?#]*/, ''));
  // An answer that was not redirected ends in a word of the request's own path.
  return orderNumber && /\d/.test(orderNumber) ? { kind: 'paid', orderNumber } : undefined;
}
