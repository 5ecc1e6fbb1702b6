import { ask } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';

export interface HotPickItem {
  id: string;
  thumbnail?: string;
  title: string;
  isBrowsed: boolean;
  /** Crowned by the configuration. */
  hot: boolean;
}

/** Also the parts of something that is no record, which are all undefined. */
const partsOf = (value: unknown): Record<string, unknown> => Object(value);

export function anyToHotLook(value: unknown) {
  const { lookId: id, lookName: name, thumbnail } = partsOf(value);
  return typeof id === 'string' && typeof name === 'string' ? { id, name, thumbnail } : null;
}

export function anyToHotLookHistoryEntry(value: unknown) {
  const { hotLookName, isBrowsed, isCrown, lastClickedTime } = partsOf(value);
  if (typeof hotLookName !== 'string' || typeof lastClickedTime !== 'number') return null;
  return { hotLookName, isBrowsed, isCrown, lastClickedTime };
}

/** All or nothing: a tile's position identifies its look in the try-on, so none may be left out. */
function readAll<Item>(list: unknown, read: (value: unknown) => Item | null): Item[] | null {
  if (!Array.isArray(list)) return null;
  const items = list.flatMap((value) => read(value) ?? []);
  return items.length === list.length ? items : null;
}

export const anyToHotLooks = (list: unknown) => readAll(list, anyToHotLook);
export const anyToHotLookHistoryEntries = (list: unknown) => readAll(list, anyToHotLookHistoryEntry);

/** The ids of the crowned looks, as the configuration writes them: blanks count. */
export const splitCrownCategories = (text: string): string[] => text.split(',');

/** Joins the looks with the member's history, which refers to a look by its id. Unreadable looks give no tiles. */
export function toHotPicks(looks: unknown, history: unknown, crownCategories: string): HotPickItem[] {
  const entries = anyToHotLookHistoryEntries(history);
  const crowned = splitCrownCategories(crownCategories);
  return (anyToHotLooks(looks) ?? []).map(({ id, name, thumbnail }) => ({
    id,
    thumbnail: typeof thumbnail === 'string' ? thumbnail : undefined,
    title: name,
    isBrowsed: !!entries?.find(({ hotLookName }) => hotLookName === id)?.isBrowsed,
    hot: crowned.includes(id),
  }));
}

export async function getItems(crownCategories: string): Promise<HotPickItem[]> {
  const [looks, history] = await Promise.all([
    ask((onSuccess, onFailure) => SkinAnalysisActions.getHotLooks({}, onSuccess, onFailure)),
    ask((onSuccess, onFailure) => SkinAnalysisActions.getHotLookHistory({}, onSuccess, onFailure)).catch(() => null),
  ]);
  return toHotPicks(looks?.hotlookList, history?.data, crownCategories);
}
