const secret = /token|authorization|password|passcode|passwd|secret|credential|cookie|otp|cvv|card.?number/i;
const inAddress = new RegExp(`([?&][^=&#]*(?:${secret.source})[^=&#]*=)[^&#]*`, 'gi');
const mask = '••••';

/** Enough to see that there is a value, and whether it has changed. */
export const maskedToken = (token: string): string => (token.length > 20 ? mask + token.slice(-4) : token && mask);

function maskedText(text: string): string {
  if (/^\s*[[{]/.test(text)) {
    try {
      return JSON.stringify(masked(JSON.parse(text)), null, 2);
    } catch {
      // Not JSON after all.
    }
  }
  return text.replace(inAddress, `$1${mask}`);
}

/** A copy of a record with all secrets masked, at any depth, by the names of their fields. */
export function masked(value: unknown, above: unknown[] = []): unknown {
  if (typeof value === 'string') return maskedText(value);
  if (typeof value !== 'object' || value === null) return value;
  if (above.includes(value)) return undefined;
  const path = [...above, value];
  if (Array.isArray(value)) return value.map((item) => masked(item, path));
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => {
      const isSecret = secret.test(name) && field !== null && field !== undefined && typeof field !== 'boolean';
      return [name, isSecret ? mask : masked(field, path)];
    }),
  );
}
