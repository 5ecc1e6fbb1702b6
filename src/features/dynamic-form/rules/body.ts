export type RequestBody = Record<string, unknown>;

const isRecord = (value: unknown): value is RequestBody =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** `nest(['a', 'b'], { c: 1 })` is `{ a: { b: { c: 1 } } }`. */
export const nest = (path: string[], inner: RequestBody): RequestBody =>
  path.reduceRight<RequestBody>((value, name) => ({ [name]: value }), inner);

/** The value at a path such as "a.b.c". */
export function atPath(entry: string, value: unknown): RequestBody {
  const path = entry.split('.');
  return nest(path.slice(0, -1), { [path.at(-1) ?? '']: value });
}

/** Merges recursively; of two values at one path the later wins. A missing value overwrites nothing. */
export function mergeBodies(bodies: RequestBody[]): RequestBody {
  const merged = new Map<string, unknown>();
  for (const [name, value] of bodies.flatMap((body) => Object.entries(body))) {
    if (value === undefined) continue;
    const before = merged.get(name);
    merged.set(name, isRecord(value) ? mergeBodies(isRecord(before) ? [before, value] : [value]) : value);
  }
  return Object.fromEntries(merged);
}

/** A captcha's value is its token and what was typed, joined by "|". */
export function captchaRecord(value: string | undefined): RequestBody | undefined {
  const [token, ...typed] = value?.split('|') ?? [];
  return typed.length > 0 ? { token, passphrase: typed.join('|') } : undefined;
}
