type Value = string | number | boolean | null | undefined;

/** Also the characters that `encodeURIComponent` leaves alone. */
const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`);

/** A form as the live-stream server reads it: names in order; undefined is left out, null sends the name alone. */
export function formText(fields: Record<string, Value>): string {
  return Object.entries(fields)
    .filter(([, value]) => value !== undefined)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([name, value]) => (value === null ? encode(name) : `${encode(name)}=${encode(String(value))}`))
    .join('&');
}

/** A form whose values are sent as they are: the caller has encoded them. */
export const plainFormText = (fields: Record<string, string>): string =>
  Object.entries(fields)
    .map(([name, value]) => `${name}=${value}`)
    .join('&');
