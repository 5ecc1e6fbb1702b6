import { useEffect, useState } from 'react';
import type { Recommendation } from '@/flows/recommended-products';
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import { getCallApiQuery } from '@/rules/product-list/search-query';
import type { AppAction } from '@/store/create-actions';
import { dispatch } from '@/store/current-store';
import { productSearch } from '@/store/search/product-search';

/** Searches products by their codes. A failed or empty search has no effect. */
export function findProducts(productCodeArray: string[], use: (products: ProductWsDTO[]) => void): void {
  const query = getCallApiQuery({ productCodeArray });
  const show = ({ products }: ProductSearchResult) => products?.length && use(products);
  if (productCodeArray.length === 0) return;
  dispatch(productSearch({ query, page: 0, onSuccess: show }));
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

/** The products of a recommendation service, in its order. It is requested once; without a request there are none. */
export function useRecommended(request: ((use: (answer?: Answer) => void) => AppAction) | undefined): Recommended {
  const [found, setFound] = useState<Recommended>({ products: [] });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once
  useEffect(() => {
    const use = (answer: Answer = {}) => {
      const codes = (answer.products ?? []).map(({ code, base_product }) => code ?? base_product ?? '').filter(Boolean);
      findProducts(codes, (products) => {
        const indexIn = ({ code = '' }: ProductWsDTO) => codes.indexOf(code);
        const inOrder = [...products].sort((a, b) => indexIn(a) - indexIn(b));
        const query = getCallApiQuery({ productCodeArray: codes });
        setFound({ products: inOrder, recommendData: { _id: answer._id }, query });
      });
    };
    if (request) dispatch(request(use));
  }, []);
  return found;
}
