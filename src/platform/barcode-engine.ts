/** Phones read codes by themselves; the browser's twin of this file brings what it needs for that. */
export {};
