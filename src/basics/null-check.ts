/** A value counts as missing when it is absent or null; '', 0, false and an empty list are present. */
const isNull = (value: unknown): value is null | undefined => value === undefined || value === null;

const isNullBool = isNull;

const isNullString = (text: unknown): text is null | undefined | '' => isNull(text) || text === '';

const isNullArray = (list: unknown): list is null | undefined | [] =>
  isNull(list) || (Array.isArray(list) && list.length === 0);

/** Missing, or a text, list or plain record without content. Numbers, flags and dates are content. */
function isEmpty(value: unknown): boolean {
  if (isNull(value) || value === '') return true;
  if (Array.isArray(value)) return value.length === 0;
  return typeof value === 'object' && !(value instanceof Date) && Object.keys(value).length === 0;
}

function isJson(text: unknown): boolean {
  if (typeof text !== 'string') return false;
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

/** An absolute web address. Relative paths and links of other schemes are not. */
const isValidURL = (text: unknown): text is string => typeof text === 'string' && /^https?:\/\/[^\s/?#]+/i.test(text);

function replaceAllSpecificText(text: string | null | undefined, find: string, replacement: string) {
  if (isNull(text)) return undefined;
  return find === '' ? text : text.split(find).join(replacement);
}

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** Distinguishes records of this run. Not for secrets: it can be guessed. */
const genRandomID = (size: number): string =>
  Array.from({ length: size }, () => letters[Math.floor(Math.random() * letters.length)]).join('');

export const NullCheck = {
  isNull,
  isNullString,
  isEmpty,
  isValidURL,
  genRandomID,

  // No screen uses these yet.
  isNullBool,
  isNullArray,
  isJson,
  replaceAllSpecificText,
};
