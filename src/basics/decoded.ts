/** A text that may be percent-encoded. "50% off" is not, and stays as it is. */
export function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
