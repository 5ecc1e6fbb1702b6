import type { Recommendation } from '@/flows/recommended-products';
import type { ProductWsDTO } from '@/records/product';
import { getCallApiQuery } from '@/rules/product-list/search-query';
import { ask } from '@/store/ask';
import type { RequestFor } from '@/store/request-types';
import { productSearch } from '@/store/search/product-search';
import { useLoad } from '@/ui/states/page-load';

/** Searches products by their codes. None when the search fails. */
export async function findProducts(productCodeArray: string[]): Promise<ProductWsDTO[]> {
  // An empty query would find the whole shop.
  if (productCodeArray.length === 0) return [];
  const query = getCallApiQuery({ productCodeArray });
  const answer = await ask((onSuccess, onFailure) => productSearch({ query, page: 0, onSuccess, onFailure })).catch(
    () => undefined,
  );
  return answer?.products ?? [];
}

export interface Recommended {
  products: ProductWsDTO[];
  recommendData?: Recommendation;
  /** The search query of their full list. */
  query?: string;
}

interface Answer extends Recommendation {
  /** The services use two formats for the products' codes. */
  products?: { code?: string; base_product?: string }[];
}

const nothing: Recommended = { products: [] };

/**
 * The products of a recommendation service, in its order: undefined until it has answered, and none after a failure. It
 * is requested once; without a request there are none.
 */
export function useRecommended(
  request: ((use: (answer?: Answer) => void) => RequestFor<Answer>) | undefined,
): Recommended | undefined {
  const load = async (): Promise<Recommended> => {
    const answer = request && (await ask(request));
    const codes = (answer?.products ?? []).map(({ code, base_product }) => code ?? base_product ?? '').filter(Boolean);
    const indexIn = ({ code = '' }: ProductWsDTO) => codes.indexOf(code);
    const products = [...(await findProducts(codes))].sort((a, b) => indexIn(a) - indexIn(b));
    return { products, recommendData: { _id: answer?._id }, query: getCallApiQuery({ productCodeArray: codes }) };
  };
  const { status, data = nothing } = useLoad(load, undefined, request ? undefined : nothing);
  return status === 'loading' ? undefined : data;
}
