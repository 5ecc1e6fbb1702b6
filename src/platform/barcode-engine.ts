/** Phones read codes natively; the browser's twin of this file loads a reader. */
export {};
