import { asList } from '@/basics/as-list';
import type { ProductWsDTO } from '@/records/product';
import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { productSearch } from '@/store/search/product-search';

const SHOWN = 4;

/** The products that the shopper last looked at in this market; none when the request fails. */
export async function recentlyViewed(): Promise<ProductWsDTO[]> {
  try {
    const stored = await LocalStorage.getItem(`${StorageKey.HISTORY_PRODUCT}_${currentStore.region()}`);
    const codes = asList(JSON.parse(stored ?? '[]')).map(String);
    if (codes.length === 0) return [];
    const query = codes.map((code) => (code.includes('BP_') ? code : `BP_${code}`)).join(' ');
    const found = await ask((onSuccess, onFailure) =>
      productSearch({ query, page: 0, pageSize: SHOWN, onSuccess, onFailure }),
    );
    return found.products ?? [];
  } catch {
    return [];
  }
}
