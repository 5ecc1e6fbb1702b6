/** What a backend sent for a list: anything but a list is an empty one, and holes in it are dropped. */
export function asList<Item>(value: readonly (Item | null | undefined)[] | null | undefined): Item[] {
  return Array.isArray(value) ? value.filter((item) => item !== null && item !== undefined) : [];
}
