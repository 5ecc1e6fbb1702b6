/** The meaning of an address at the end of a payment. */
export type ResultAddress =
  | { kind: 'failed'; orderNumber?: string; errorCode?: string }
  | { kind: 'paid'; orderNumber: string }
  /** A wallet app has finished; only the backend knows the result. */
  | { kind: 'returned'; pspCode: string; query: string };

/** The meaning of the last one after a notification. */
export type NotifiedAddress = Exclude<ResultAddress, { kind: 'returned' }>;

/**
 * The words that identify the wallet apps' return addresses, and their providers' codes. `public/index.html` looks for
 * these words, too.
 */
export const returnMarks = { goPaySuccess: 'GOPAY', wechatPaySuccess: 'WeChatPay', paymeSuccess: 'PayMe' };

function decoded(text: string | undefined): string | undefined {
  try {
    return text ? decodeURIComponent(text) : undefined;
  } catch {
    return text;
  }
}

const parameter = (url: string, name: string) => decoded(new RegExp(`${name}=([^&#]*)`).exec(url)?.[1]);

/** The last segment of a path, ignoring a query or a trailing slash. */
const lastSegment = (url: string) =>
  decoded(
    url
      .replace(/[?#].*/s, '')
      .split('/')
      .findLast(Boolean),
  );

/**
 * The first matching rule decides: an error takes precedence over a confirmation, and that over a wallet app's return.
 */
export function readResultAddress(url = ''): ResultAddress | undefined {
  if (url.includes('errorCode=')) {
    return { kind: 'failed', orderNumber: parameter(url, 'orderCode'), errorCode: parameter(url, 'errorCode') };
  }
  if (url.includes('orderConfirmation')) {
    // Only the path is checked: a gateway's own address may contain the shopper's next address in its query.
    const orderNumber = lastSegment(/^[^?#]*orderConfirmation[^/?#]*(\/.*)/s.exec(url)?.[1] ?? '');
    return orderNumber ? { kind: 'paid', orderNumber } : undefined;
  }
  const pspCode = Object.entries(returnMarks).find(([mark]) => url.includes(mark))?.[1];
  if (!pspCode || url.includes('callback_url')) return undefined;
  return { kind: 'returned', pspCode, query: /\?[^#]*/.exec(url)?.[0] ?? '' };
}

/**
 * The final address of the backend's redirects after a notification. Without an error, its last segment is the paid
 * order.
 */
export function readNotifiedAddress(url = ''): NotifiedAddress | undefined {
  const result = readResultAddress(url);
  if (result && result.kind !== 'returned') return result;
  if (url.includes('errorCode')) return { kind: 'failed' };
  const orderNumber = lastSegment(url.replace(/^\w+:\/\/[^/?#]*/, ''));
  // Without a redirect the last segment is a word of the request's own path.
  return orderNumber && /\d/.test(orderNumber) ? { kind: 'paid', orderNumber } : undefined;
}
