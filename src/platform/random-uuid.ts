import { bytesToHex, randomBytes } from './crypto';

/** A version-4 UUID. */
export function randomUuid(): string {
  const digits = bytesToHex(randomBytes(16));
  const variant = '89ab'[Number.parseInt(digits.charAt(16), 16) % 4];
  return digits.replace(/^(.{8})(.{4}).(.{3}).(.{3})(.{12})$/, `$1-$2-4$3-${variant}$4-$5`);
}
