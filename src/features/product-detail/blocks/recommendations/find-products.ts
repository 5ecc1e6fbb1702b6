import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import { getCallApiQuery } from '@/rules/product-list/search-query';
import { ask } from '@/store/ask';
import { productSearch } from '@/store/search/product-search';

/** The products for a recommender's codes, in the search's order. None when the search fails. */
export async function findProducts(
  codes: string[],
  onAnswer?: (answer: ProductSearchResult) => void,
): Promise<ProductWsDTO[]> {
  // An empty query would find the whole shop.
  if (codes.length === 0) return [];
  const query = getCallApiQuery({ fullQuery: codes.join(' ') });
  const answer = await ask((onSuccess, onFailure) =>
    productSearch({ query, page: 0, pageSize: codes.length, onSuccess, onFailure }),
  ).catch(() => undefined);
  if (answer) onAnswer?.(answer);
  return answer?.products ?? [];
}
