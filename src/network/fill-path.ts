type PathValues = Record<string, string | number | boolean | null | undefined>;

/**
 * Fills the placeholders of a path: `{name}`, or `{{name}}` in records that are written so. Each name fills its first
 * placeholder only; one without a value stays for a later call.
 */
export function fillPath(path: string, values: PathValues): string {
  const filled = new Set<string>();
  return path.replace(/\{\{?([\w.]+)\}?\}/g, (placeholder, name: string, at: number) => {
    const value = Object.hasOwn(values, name) ? values[name] : undefined;
    if (value === null || value === undefined || filled.has(name)) return placeholder;
    filled.add(name);
    // A link comes whole from the backend, with its own slashes and query.
    if (name.endsWith('Link')) return String(value);
    // A dependent option list is named after its parent too: "CITY/TW".
    const pieces = name === 'Field' ? String(value).split('/') : [String(value)];
    return pieces.map((piece) => encodeValue(piece, path.slice(0, at).includes('?'))).join('/');
  });
}

/** Encodes what would end or split the value. Commas join lists, and `%2C` was encoded by the caller. */
function encodeValue(value: string, inQuery: boolean): string {
  // Even encoded, dots alone would step up to another path.
  if (!inQuery && /^(\.|%2e){1,2}$/i.test(value)) return value.replace(/\.|%2e/gi, '%252E');
  const kept = inQuery ? /(%[\da-f]{2}|[,/])/i : /(%[\da-f]{2}|,)/i;
  // `split` puts the captured placeholders at the odd indices.
  return value
    .split(kept)
    .map((piece, index) => (index % 2 ? piece : encodeURIComponent(piece)))
    .join('');
}
