import { backendUrl } from '@/config/build/build-config';

/** How links of the app itself begin. */
export const appScheme = 'tolvary://';

const ownPage = typeof document === 'undefined' ? [] : [document.location.origin];

/** The beginnings of all links that lead into the app: its scheme, its page in a browser, and the links that are shared. */
export const prefixes = [appScheme, ...new Set([...ownPage, backendUrl('share')].map((origin) => `${origin}/`))];
