export interface Option {
  id: string;
  label: string;
}

/** Without case and accents, so that "da nang" finds "Đà Nẵng". Thai vowel and tone marks are kept. */
const plain = (text: string) =>
  String(text)
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/đ/g, 'd')
    .replace(/^\+/, '');

/** The options that contain every word of the query; those that begin with it come first. */
export function searchOptions(options: Option[], query: string): Option[] {
  const wanted = plain(query.trim());
  if (!wanted) return options;
  const words = wanted.split(/\s+/);
  const found = options.filter(({ label }) => words.every((word) => plain(label).includes(word)));
  const begins = ({ label }: Option) => plain(label).startsWith(wanted);
  return [...found.filter(begins), ...found.filter((option) => !begins(option))];
}

/** The index of the first text that begins with what was typed, or -1. */
export const indexOfPrefix = (texts: string[], typed: string): number =>
  texts.findIndex((text) => plain(text).startsWith(plain(typed)));
