/**
 * Where a word of a query matches, as a regular expression: at the beginning of a word, so that "men" is not found in
 * "treatments". Scripts without spaces have it anywhere.
 */
export function wordPattern(word: string): string {
  const escaped = word.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
  return /^\p{Script=Latin}/u.test(word) ? `(?<!\\p{Script=Latin})${escaped}` : escaped;
}

/** Whether a text has all the words, both in lower case. */
export function wordTest(words: string[]): (text: string) => boolean {
  const patterns = words.map((word) => new RegExp(wordPattern(word), 'u'));
  return (text) => patterns.every((pattern) => pattern.test(text));
}
