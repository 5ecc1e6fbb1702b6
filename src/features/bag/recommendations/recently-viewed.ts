import { asList } from '@/basics/as-list';
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { SearchActions } from '@/store/search/actions';

const SHOWN = 4;

/** The products that the shopper last looked at in this market; none when they cannot be had. */
export async function recentlyViewed(): Promise<ProductWsDTO[]> {
  try {
    const stored = await LocalStorage.getItem(`${StorageKey.HISTORY_PRODUCT}_${currentStore.region()}`);
    const codes = asList(JSON.parse(stored ?? '[]')).map(String);
    if (codes.length === 0) return [];
    const query = codes.map((code) => (code.includes('BP_') ? code : `BP_${code}`)).join(' ');
    const found = await ask<ProductSearchResult>((done, failed) =>
      SearchActions.searchProductList(0, SHOWN, query, done, failed, {}, false),
    );
    return found.products ?? [];
  } catch {
    return [];
  }
}
