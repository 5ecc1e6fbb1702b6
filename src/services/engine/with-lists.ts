import { asList } from '@/basics/as-list';
import type { Reply } from './run';

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

function withListAt(value: unknown, [name, ...below]: string[]): unknown {
  if (!name) return asList(value as unknown[]);
  if (Array.isArray(value)) return asList(value).map((item) => withListAt(item, [name, ...below]));
  const fields = isObject(value) ? value : {};
  return { ...fields, [name]: withListAt(fields[name], below) };
}

/** The answer with a real list at each of the places. One without a body has nothing to mend, and is thrown. */
export function withLists(reply: Reply, places: readonly string[]): Reply {
  if (!isObject(reply.data)) throw reply;
  return { ...reply, data: places.reduce((body, place) => withListAt(body, place.split('.')), reply.data as unknown) };
}
