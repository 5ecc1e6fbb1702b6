import type { PageListener } from './types';

/** Who hears what happens on the page, in this order. */
export const listeners: PageListener[] = [
];
