import { backendUrl } from '@/config/build/build-config';
import { markets } from '@/config/markets';

/** How links of the app itself begin. */
export const appScheme = 'tolvary://';

const codes = Object.keys(markets);
/** In some links the scheme names the market: "tolvarytw://". */
export const anyAppScheme = new RegExp(`^tolvary(${codes.join('|')})?://`, 'i');

const ownPage = typeof document === 'undefined' ? [] : [document.location.origin];
const pages = new Set([...ownPage, backendUrl('share')].map((origin) => `${origin}/`));

/** The beginnings of all links that lead into the app: its schemes, its page in a browser, and the links that are shared. */
export const prefixes = [appScheme, ...codes.map((code) => `tolvary${code}://`), ...pages];
