import type { CartWsDTO, OrderEntryWsDTO } from '@/records/cart';

/** Both are JSON from the same backend, so equal records have the same text. */
const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

const contentKey = ({ product, isGwp }: OrderEntryWsDTO) => `${product?.code} ${isGwp}`;

/** The new record, but with the old value of every unchanged field. */
function keepUnchanged<Fields extends object>(old: Fields | undefined, fresh: Fields): Fields {
  if (!old) return fresh;
  if (isSame(old, fresh)) return old;
  const kept = { ...fresh };
  for (const name of Object.keys(fresh) as (keyof Fields)[]) if (isSame(old[name], fresh[name])) kept[name] = old[name];
  return kept;
}

/** A reloaded cart that reuses the unchanged line objects of the displayed one, so that they don't render again. */
export function reuseUnchangedLines(old: CartWsDTO | undefined, fresh: CartWsDTO): CartWsDTO {
  const before = new Map(old?.entries?.map((entry) => [contentKey(entry), entry]));
  const entries = fresh.entries?.map((entry) => keepUnchanged(before.get(contentKey(entry)), entry));
  const { entries: _, ...others } = fresh;
  return { ...keepUnchanged<CartWsDTO>(old && { ...old, entries: undefined }, others), entries };
}
