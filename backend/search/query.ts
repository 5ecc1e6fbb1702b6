/** One choice of a filter: `category:serums`. */
export interface Pair {
  key: string;
  value: string;
}

export interface SearchQuery {
  /** The typed text; empty when there are codes instead. */
  words: string[];
  codes: string[];
  sort: string;
  pairs: Pair[];
  text: string;
}

const decode = (text: string) => {
  const spaced = text.replace(/\+/g, ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
};

const codePattern = /BP_\d+|\b\d{6}\b/gi;

/** A product's EAN-13: a prefix, the code of its variant and the check digit. */
const barcodePattern = /^489000(\d{6})\d$/;

/** Reads `text:sort:key:value:key:value`. A last key without a value is ignored. */
export function readQuery(query: string): SearchQuery {
  const [text = '', sort = '', ...rest] = query.split(':');
  const pairs: Pair[] = [];
  for (let at = 0; at + 1 < rest.length; at += 2) {
    const [key, value] = [rest[at], rest[at + 1]];
    const isWholeShop = key === 'category' && value === '1';
    if (key && value && !isWholeShop) pairs.push({ key, value: decode(value) });
  }
  const typed = decode(text).replace(barcodePattern, '$1');
  const codes = typed.match(codePattern) ?? [];
  const words =
    codes.length > 0
      ? []
      : typed
          .toLowerCase()
          .split(/[\s,]+/)
          .filter(Boolean);
  return { words, codes, sort, pairs, text };
}

/** In the app's format for ranges: with codes for the brackets and "+" for spaces. */
const writeValue = (value: string) => (value.startsWith('[') ? encodeURIComponent(value).replace(/%20/g, '+') : value);

/** Writes it again. */
export const writeQuery = ({ text, sort, pairs }: Pick<SearchQuery, 'text' | 'sort' | 'pairs'>) =>
  [text, sort, ...pairs.flatMap(({ key, value }) => [key, writeValue(value)])].join(':');

export const codesOf = (value: string): string[] => value.match(codePattern) ?? [];

/** `[100 TO 250]`, or without an upper bound `[100 TO *]` */
export function readRange(value: string): [number, number] {
  const [, from = '0', to = 'Infinity'] = /([\d.]+)\s*TO\s*(?:([\d.]+)|\*)/.exec(value) ?? [];
  return [Number(from), Number(to)];
}

/** The redemption centre searches by a range of points. */
export const asksForRewards = ({ pairs }: SearchQuery) => pairs.some(({ key }) => key === 'ovraMemRedemptionPoints');
