import { asList } from '@/basics/as-list';
import type { Reply } from './run';

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** The list as it was when nothing in it has changed: answers are large, and most have nothing to mend. */
const sameOr = (before: unknown, list: unknown[]) =>
  Array.isArray(before) && before.length === list.length && list.every((item, at) => item === before[at])
    ? before
    : list;

function withListAt(value: unknown, [name, ...below]: string[], isOptional: boolean): unknown {
  if (isOptional && (value === undefined || value === null)) return undefined;
  if (!name) return sameOr(value, asList(value as unknown[]));
  if (Array.isArray(value)) {
    const items = asList(value).map((item) => withListAt(item, [name, ...below], isOptional));
    return sameOr(value, items);
  }
  const fields = isObject(value) ? value : {};
  const mended = withListAt(fields[name], below, isOptional);
  return mended === fields[name] ? fields : { ...fields, [name]: mended };
}

/** The answer with a real array at each of the paths. One without a body cannot be normalised, and is thrown. */
export function withArrays(reply: Reply, paths: readonly string[]): Reply {
  if (!isObject(reply.data)) {
    if (paths.every((path) => path.endsWith('?'))) return reply;
    throw reply;
  }
  const mend = (body: unknown, path: string) =>
    withListAt(body, path.replace(/\?$/, '').split('.'), path.endsWith('?'));
  return { ...reply, data: paths.reduce(mend, reply.data) };
}

/** The lists of a page of the commerce backend's content system. */
export const cmsPageLists = ['contentSlots.contentSlot?', 'contentSlots.contentSlot.components.component?'];

/** The lists of a page that the middleware lays out. */
export const pageComponentLists = [
  'data?',
  'data.pageComponentVOList?',
  'data.pageComponentVOList.subComponent?',
  'data.pageComponentVOList.subComponent.subComponentChildVOList?',
];
