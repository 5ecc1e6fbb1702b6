import { currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';

const LONGEST = 10;

function parsed(stored: string | null): string[] {
  try {
    const codes: unknown = JSON.parse(stored ?? '');
    return Array.isArray(codes) ? codes.filter((code) => typeof code === 'string') : [];
  } catch {
    return [];
  }
}

/** Writes are queued, or pages opened in quick succession would overwrite each other. */
let lastWrite = Promise.resolve();

/** Moves a product to the front of those that were viewed in this market. The bag shows them. */
export function saveHistoryProduct(productCode: string): Promise<void> {
  const key = `${StorageKey.HISTORY_PRODUCT}_${currentStore.region()}`;
  lastWrite = lastWrite.then(async () => {
    const others = parsed(await LocalStorage.getItem(key)).filter((code) => code !== productCode);
    await LocalStorage.saveItem(key, JSON.stringify([productCode, ...others].slice(0, LONGEST)));
  });
  return lastWrite;
}
