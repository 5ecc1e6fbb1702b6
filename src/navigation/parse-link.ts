import { marketOf } from '@/config/builds';
import { appScheme } from './link-prefixes';

/** What a link names: the capitals at the head of its path, and what follows them. */
export interface ParsedLink {
  token: string;
  id: string;
  query: Record<string, string>;
}

/** These stand before a whole web address, which keeps its own query. */
const addressTokens = ['EXURL', 'INAPPURL', 'TESSACARDLANDING'];

/**
 * Pages of the web shop that the app has a screen for: what marks them, their token, and the part of the address that
 * is the id. The first that fits counts.
 */
const webPages: { mark: string; token: string; id: RegExp }[] = [
  { mark: '/app/share?', token: 'SHARE', id: /$/ },
  { mark: '/p/', token: 'PDP', id: /\/p\/([^/?#]+)/ },
  { mark: '/lc/', token: 'C', id: /\/lc\/(?:[^?#]*\/)?([^/?#]+)/ },
  { mark: '/c/', token: 'C', id: /\/c\/([^/?#]+)/ },
  // The page of a brand is found by its whole path.
  { mark: '/b/', token: 'BRD', id: /(\/(?:all-brands\/)?b\/[^?#]+)/ },
  { mark: 'promo-', token: 'PMLAND', id: /(promo-[^/?#]*)/ },
  { mark: 'PromotionLandingPage', token: 'PMLAND', id: /$/ },
];

/** Addresses without any of these are ordinary pages. */
export const webPageMarks = webPages.map(({ mark }) => mark);

export const isWebAddress = (text: string) => /^https?:\/\//i.test(text);

/** Some links carry signs like "%2F", others "50% off". */
function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** A link of another market is followed in this one. */
function withoutMarkets(path: string): string {
  const [first = ''] = path.split(/[/?]/, 1);
  return first.startsWith('tvy') && marketOf(first) ? withoutMarkets(path.slice(first.length + 1)) : path;
}

const readQuery = (text: string) => Object.fromEntries(new URLSearchParams(text));

/** The page of the web shop that an address or path names, when it is one that the app shows itself. */
export function parseWebPage(address: string): ParsedLink | undefined {
  const page = webPages.find(({ mark }) => address.includes(mark));
  if (!page) return undefined;
  const query = readQuery(/\?([^#]*)/.exec(address)?.[1] ?? '');
  // What shoppers share names its kind in the query.
  if (page.token === 'SHARE') return { token: (query.type ?? '').toUpperCase(), id: query.refVal ?? '', query };
  return { token: page.token, id: decoded(page.id.exec(address)?.[1] ?? ''), query };
}

/** What stands behind the market, or the whole web address when the link is one. */
export function pathOf(link: string): string {
  const text = link.trim();
  const path = text.toLowerCase().startsWith(appScheme) ? text.slice(appScheme.length) : text;
  return withoutMarkets(path.replace(/^\/+/, ''));
}

/** The text before a place and the text from there on; all of it when there is no such place. */
export const splitAt = (text: string, at: number): [string, string] =>
  at < 0 ? [text, ''] : [text.slice(0, at), text.slice(at)];

/** Reads a link of the app in any of its forms: with or without scheme, market and leading slash. */
export function parsePath(path: string): ParsedLink {
  const [head, rest] = splitAt(path, path.search(/[/?]/));
  const token = head.toUpperCase();
  if (addressTokens.includes(token)) {
    const address = rest.replace(/^\/?\?url=|^\//, '');
    return { token, id: isWebAddress(address) ? address : decoded(address), query: {} };
  }
  const [id, query] = splitAt(rest, rest.indexOf('?'));
  return { token, id: id.replace(/^\/|\/$/g, ''), query: readQuery(query) };
}
