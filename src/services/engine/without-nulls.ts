/** The only field whose null says something: the product has a list of delivery modes, and it is empty. */
const meaningful = 'ovraCountryDeliveryModeMap';

/**
 * The value without the fields and list entries that are null, at any depth: records declare what may be missing, and
 * defaults such as `{ name = '' }` do not replace a null. Answers are large, so whatever holds no null stays the same object.
 */
export function withoutNulls<Value>(value: Value): Value {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) {
    const items = value.filter((item) => item !== null).map(withoutNulls);
    const isSame = items.length === value.length && items.every((item, at) => item === value[at]);
    return isSame ? value : (items as Value);
  }
  const fields = Object.entries(value);
  const kept = fields
    .filter(([name, inner]) => inner !== null || name === meaningful)
    .map(([name, inner]) => [name, withoutNulls(inner)] as const);
  const isSame = kept.length === fields.length && kept.every(([, inner], at) => inner === fields[at]?.[1]);
  return isSame ? value : (Object.fromEntries(kept) as Value);
}
