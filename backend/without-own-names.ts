import type { CallName } from './call';
import { lookup } from './lookup';
import { everydayWords, fields, settings, words } from './own-names';

const ownWords: Readonly<Record<string, string>> = lookup(
  Object.fromEntries(Object.entries(words).map(([own, other]) => [other, own])),
);

/** A copy with other words for keys and texts, without the left-out fields. */
function reworded(value: unknown, wording: typeof words, isLeftOut = (_key: string, _parent: string) => false) {
  const copy = (one: unknown, parent = ''): unknown => {
    if (typeof one === 'string') return wording[one] ?? one;
    if (Array.isArray(one)) return one.map((item) => copy(item, parent));
    // Files of a form stay as they are.
    if (!one || Object.prototype.toString.call(one) !== '[object Object]') return one;
    const kept = Object.entries(one).filter(([key]) => !isLeftOut(key, parent));
    return Object.fromEntries(kept.map(([key, inner]) => [wording[key] ?? key, copy(inner, key)]));
  };
  return copy(value);
}

/** What a backend sends that knows none of these names. `records` are those of the endpoint that has answered. */
export async function withoutOwnNames(response: Response, records: CallName[]): Promise<Response> {
  if (!response.headers.get('content-type')?.includes('application/json')) return response;
  const everyday = records.flatMap((record) => [...(everydayWords[record] ?? [])]);
  const wording = lookup({ ...words, ...Object.fromEntries(everyday.map((word) => [word, `other_${word}`])) });
  const isLeftOut = (key: string, parent: string) => fields.has(key) || settings.has(`${parent}.${key}`);
  return Response.json(reworded(await response.json(), wording, isLeftOut), { status: response.status });
}

/** A request's data in the words of the stand-in. */
export const inOwnWords = <Data>(data: Data): Data => reworded(data, ownWords) as Data;
