import type { Shop } from './shop';

/** Not what a shopper changes: sign-ins, and what the shop sends out. */
const leftOut = ['tokens', 'refreshTokens', 'loyaltyTokens', 'outbox', 'openedAt'];

/** Values that differ each time: dates, ids and the numbers of orders. */
const unique = /\b[\da-f]{8}-[\da-f-]{27}\b|\d{4}-\d\d-\d\d(?:T[\d:.]+Z?)?|\d{5,}/gi;

const plain = (value: unknown) =>
  value instanceof Map || value instanceof Set ? [...(value as Iterable<unknown>)] : value;

/**
 * Everything that shoppers have changed, as text: where it is the same in two shops, the same was done in both. Tests
 * compare a shop whose answers were lost with one that answered.
 */
export function shownState(shop: Shop): string {
  const parts = Object.entries(shop).filter(([name]) => !leftOut.includes(name));
  return JSON.stringify(Object.fromEntries(parts), (_name, value) => plain(value), 1).replace(unique, '#');
}
