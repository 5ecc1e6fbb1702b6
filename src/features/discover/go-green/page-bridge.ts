import { marketFacts } from '@/config/market-facts';

/**
 * The protocol between the app and the campaign's web page: the data that it gets, and the links that the app handles.
 */

function appLinksOf(region: string) {
  const prefix = marketFacts(region).goGreenLinks ?? 'tolvary://';
  return {
    registerDeepLink: `${prefix}SIGNUP/GoGreenWebView`,
    loginDeepLink: `${prefix}LOGIN/GoGreenWebView`,
    externalLink: `${prefix}EXURL/?url=`,
  };
}

export interface Visitor {
  region: string;
  language: string;
  member?: { cardNumber: string; firstName: string; lastName: string; profileImage: string };
}

/** A text as a JavaScript literal that can end neither itself nor the script around it. */
const literal = (text: string) =>
  JSON.stringify(text).replace(/[<\u2028\u2029]/g, (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`);

/** Writes the visitor into the page's storage. The campaign may link to other sites: those get nothing. */
export function userDataScript(address: string, { region, language, member }: Visitor): string {
  const data = JSON.stringify({ ...member, appChannel: region, platform: 'app', language, ...appLinksOf(region) });
  const isCampaign = `location.origin === new URL(${literal(address)}).origin`;
  return `(function () { if (${isCampaign}) localStorage.setItem('userData', ${literal(data)}); })(); true;`;
}

export type PageRequest = { kind: 'signUp' | 'login' } | { kind: 'external'; address: string };

/** The action that the page requests by navigating to this address. Undefined for an ordinary page. */
export function requestOf(url: string, region: string): PageRequest | undefined {
  const { registerDeepLink, loginDeepLink, externalLink } = appLinksOf(region);
  if (url.includes(registerDeepLink)) return { kind: 'signUp' };
  if (url.includes(loginDeepLink)) return { kind: 'login' };
  const start = url.indexOf(externalLink);
  if (start < 0) return undefined;
  try {
    const address = decodeURIComponent(url.slice(start + externalLink.length));
    // Some pages repeat the end of the link. Further on, "?url=" belongs to the address.
    return { kind: 'external', address: address.replace(/^\?url=/, '') };
  } catch {
    return undefined;
  }
}
