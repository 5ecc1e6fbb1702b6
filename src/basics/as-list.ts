/** A list as a backend sent it: anything but an array becomes an empty one, and empty entries are dropped. */
export function asList<Item>(value: readonly (Item | null | undefined)[] | null | undefined): Item[] {
  return Array.isArray(value) ? value.filter((item) => item !== null && item !== undefined) : [];
}
