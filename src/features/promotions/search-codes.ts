import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import { ask } from '@/store/ask';
import { SearchActions } from '@/store/search/actions';

/** The products of these codes, as far as the shop still has them. The screen stays free for touches meanwhile. */
export async function searchCodes(codes: string[] = []): Promise<ProductWsDTO[]> {
  // An empty query would find the whole catalogue.
  if (codes.length === 0) return [];
  const answer = await ask<ProductSearchResult>((done, failed) =>
    SearchActions.searchProductList(undefined, codes.length, codes.join(' '), done, failed, undefined, false, false),
  );
  return answer.products ?? [];
}
