import type { ProductWsDTO } from '@/records/product';
import { ask } from '@/store/ask';
import { productSearch } from '@/store/search/product-search';

/** The products with these codes, without those that the shop no longer has. No overlay is shown in the meantime. */
export async function searchCodes(codes: string[] = []): Promise<ProductWsDTO[]> {
  // An empty query would find the whole catalogue.
  if (codes.length === 0) return [];
  const answer = await ask((onSuccess, onFailure) =>
    productSearch({ query: codes.join(' '), pageSize: codes.length, onSuccess, onFailure }),
  );
  return answer.products ?? [];
}
