/** Texts of the middleware spell line breaks and quotation marks with a backslash. Cleans them at any depth. */
export function cleanTexts(value: unknown): unknown {
  if (typeof value === 'string') return value.replaceAll('\\n', '\n').replaceAll('\\"', '"');
  if (Array.isArray(value)) return value.map(cleanTexts);
  if (isRecord(value)) return Object.fromEntries(Object.entries(value).map(([key, text]) => [key, cleanTexts(text)]));
  return value;
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
