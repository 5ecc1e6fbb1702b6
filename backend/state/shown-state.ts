import type { Shop } from './shop';

/** Not what a shopper changes: sign-ins, and what the shop sends out. */
const leftOut = ['tokens', 'refreshTokens', 'loyaltyTokens', 'outbox', 'openedAt'];

/** Values that differ each time: dates, ids and the numbers of orders. */
const unique = /guest-\d+-\w+|\b[\da-f]{8}-[\da-f-]{27}\b|\d{4}-\d\d-\d\d(?:T[\d:.]+Z?)?|\d{5,}/gi;

/** Carts, orders and lists refer to the shop's tables of products, whose categories refer to each other. */
const isProduct = (value: unknown): value is { code: string } =>
  typeof value === 'object' && value !== null && ('variants' in value || ('product' in value && 'stock' in value));

function plain(value: unknown): unknown {
  // Spaced, or the code would pass for a number that differs each time.
  if (isProduct(value)) return [...value.code].join(' ');
  return value instanceof Map || value instanceof Set ? [...(value as Iterable<unknown>)] : value;
}

/**
 * Everything that shoppers have changed, as text: where it is the same in two shops, the same was done in both. Tests
 * compare a shop whose answers were lost with one that answered.
 */
export function shownState(shop: Shop): string {
  const parts = Object.entries(shop).filter(([name]) => !leftOut.includes(name));
  return JSON.stringify(Object.fromEntries(parts), (_name, value) => plain(value), 1).replace(unique, '#');
}
