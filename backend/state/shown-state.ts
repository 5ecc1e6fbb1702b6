import type { Variant } from '../shop/products';
import type { Shop } from './shop';

/** Not what a shopper changes: sign-ins, and what the shop sends out. */
const leftOut = ['tokens', 'refreshTokens', 'loyaltyTokens', 'resetTokens', 'oneTimeCodes', 'outbox', 'openedAt'];

/** Values that differ each time: dates, ids and the numbers of orders. */
const unique = /guest-\d+-\w+|\b[\da-f]{8}-[\da-f-]{27}\b|\d{4}-\d\d-\d\d(?:T[\d:.]+Z?)?|\d{5,}/gi;

/** Members, carts and orders refer to products, whose categories refer to each other: these are shown by their name. */
const isVariant = (value: unknown): value is Variant =>
  typeof value === 'object' && value !== null && 'product' in value && 'stock' in value;

function plain(value: unknown): unknown {
  if (isVariant(value)) return [value.product.name, value.size, value.shade?.name];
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
