import { currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';

/** Market id → the texts searched for there, newest first. */
type SearchHistoryKeywords = Record<string, string[]>;

const { SEARCH_HISTORY_HOTKEYWORD } = StorageKey;

async function read(): Promise<SearchHistoryKeywords> {
  try {
    const history = JSON.parse((await LocalStorage.getItem(SEARCH_HISTORY_HOTKEYWORD)) ?? '');
    if (typeof history === 'object' && history && !Array.isArray(history)) return history;
  } catch {
    // Nothing stored yet, or nothing that can be read.
  }
  await LocalStorage.saveItem(SEARCH_HISTORY_HOTKEYWORD, '{}');
  return {};
}

let last: Promise<unknown> = Promise.resolve();

/**
 * Changes the current market's list. Each change reads what is stored: several search pages may be open at once. And
 * each waits for the one before, so that none is lost.
 */
function change(next: (texts: string[]) => string[]): Promise<string[]> {
  const market = currentStore.region();
  const run = async () => {
    const history = await read();
    const stored = history[market];
    const before = Array.isArray(stored) ? stored : [];
    const texts = next(before);
    if (texts !== before) {
      await LocalStorage.saveItem(SEARCH_HISTORY_HOTKEYWORD, JSON.stringify({ ...history, [market]: texts }));
    }
    return texts;
  };
  const result = last.then(run);
  last = result;
  return result;
}

/** What the shopper searched for on this device. Every call answers the current market's list as it is after it. */
export const searchHistory = {
  load: () => change((texts) => texts),
  /** A text that is in the list keeps its place. */
  add: (text: string) => change((texts) => (texts.includes(text) ? texts : [text, ...texts])),
  clear: () => change(() => []),
};
