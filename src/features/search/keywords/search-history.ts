import { KeyValue } from '@/platform/key-value';
import { currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';

/** Market id → the texts searched for there, newest first. */
type SearchHistoryKeywords = Record<string, string[]>;

/** Undefined when the storage itself fails, which says nothing about its content. */
async function read(key: string): Promise<SearchHistoryKeywords | undefined> {
  const text = await KeyValue.read(key).catch(() => undefined);
  if (text === undefined) return undefined;
  try {
    const history = JSON.parse(text ?? '');
    if (typeof history === 'object' && history && !Array.isArray(history)) return history;
  } catch {
    // Nothing stored yet, or an unreadable value.
  }
  await LocalStorage.saveItem(key, '{}');
  return {};
}

let last: Promise<unknown> = Promise.resolve();

/**
 * Changes the current market's list. Each change reads the stored list, because several search pages may be open at
 * once. Changes are queued, so that none is lost.
 */
function change(key: string, next: (texts: string[]) => string[]): Promise<string[]> {
  const market = currentStore.region();
  const run = async () => {
    const history = await read(key);
    const stored = history?.[market];
    const before = Array.isArray(stored) ? stored : [];
    const texts = next(before);
    // Writing over a history that could not be read would delete that of every market.
    if (history && texts !== before) {
      await LocalStorage.saveItem(key, JSON.stringify({ ...history, [market]: texts }));
    }
    return texts;
  };
  const result = last.then(run);
  last = result;
  return result;
}

/** The shopper's searches on this device. Every call resolves with the current market's updated list. */
export const searchHistoryUnder = (key: string) => ({
  load: () => change(key, (texts) => texts),
  /** A text that is already in the list keeps its position. */
  add: (text: string) => change(key, (texts) => (texts.includes(text) ? texts : [text, ...texts])),
  clear: () => change(key, () => []),
});

/** That of the product search. */
export const searchHistory = searchHistoryUnder(StorageKey.SEARCH_HISTORY_HOTKEYWORD);
