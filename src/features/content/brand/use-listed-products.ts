import { useEffect, useState } from 'react';
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import { queryOfCodes } from '@/rules/content/product-codes';
import { getCallApiQuery } from '@/rules/product-list/search-query';
import { currentStore, dispatch } from '@/store/current-store';
import { productSearch } from '@/store/search/product-search';

interface Listed {
  products: ProductWsDTO[];
  isLoading: boolean;
}

/**
 * The products that a component lists by their codes, separated by blanks. They are searched once, when first shown.
 */
export function useListedProducts(productCodes: string | undefined): Listed {
  const [listed, setListed] = useState<Listed>({ products: [], isLoading: productCodes !== undefined });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whatever changes later
  useEffect(() => {
    if (productCodes === undefined) return;
    const codes = productCodes.split(' ');
    const query = getCallApiQuery({
      fullQuery: queryOfCodes(codes),
      isExpressMode: currentStore.state()?.cart.isExpressMode,
    });
    const done = (answer?: ProductSearchResult) => setListed({ products: answer?.products ?? [], isLoading: false });
    dispatch(productSearch({ query, page: 0, pageSize: codes.length, onSuccess: done, onFailure: () => done() }));
  }, []);
  return listed;
}
