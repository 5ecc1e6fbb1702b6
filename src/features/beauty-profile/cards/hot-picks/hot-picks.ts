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

type Fields = Record<string, unknown> | null | undefined;

/** All or nothing: a tile's position identifies its look in the try-on, so none may be left out. */
function readAll<Item>(list: unknown, read: (value: Fields) => Item | null): Item[] | null {
  if (!Array.isArray(list)) return null;
  const items = list.flatMap((value) => read(value) ?? []);
  return items.length === list.length ? items : null;
}

function anyToHotLook(value: Fields) {
  const { lookId: id, lookName: name, thumbnail } = value ?? {};
  if (typeof id !== 'string' || typeof name !== 'string') return null;
  return { id, name, thumbnail: typeof thumbnail === 'string' ? thumbnail : undefined };
}

function anyToHotLookHistoryEntry(value: Fields) {
  const { hotLookName, isBrowsed, lastClickedTime } = value ?? {};
  return typeof hotLookName === 'string' && typeof lastClickedTime === 'number' ? { hotLookName, isBrowsed } : null;
}

/** Joins the looks with the member's history, which refers to a look by its id. Unreadable looks give no tiles. */
export function toHotPicks(looks: unknown, history: unknown, crownCategories: string): HotPickItem[] {
  const entries = readAll(history, anyToHotLookHistoryEntry);
  const crowned = crownCategories.split(',');
  return (readAll(looks, anyToHotLook) ?? []).map(({ id, name, thumbnail }) => ({
    id,
    thumbnail,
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
