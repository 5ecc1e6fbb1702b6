import type { ProductWsDTO } from '@/records/product';
import { ask } from '@/store/ask';
import { productSearch } from '@/store/search/product-search';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';

interface Rank {
  base_product_code?: string;
  rank?: number | string;
}

export interface Ranking {
  /** Ranks 1 to 3; undefined if the product was not found. */
  podium: (ProductWsDTO | undefined)[];
  others: ProductWsDTO[];
}

export function arrange(ranks: Rank[], products: ProductWsDTO[]): Ranking {
  const codes = [1, 2, 3].map((wanted) => ranks.find(({ rank }) => Number(rank) === wanted)?.base_product_code);
  return {
    podium: codes.map((code) => products.find((product) => product.code === code)),
    others: products.filter(({ code }) => !codes.includes(code)),
  };
}

/** What members with a concern buy most of one product type. */
export async function loadRanking(concernId: number | string): Promise<Ranking> {
  const reply = await ask<{ products?: Rank[] }>((done, failed) =>
    SkinAnalysisActions.getConcernProductResult({ concernId }, done, failed),
  );
  const ranks = Array.isArray(reply?.products) ? reply.products : [];
  const query = ranks.flatMap(({ base_product_code }) => base_product_code || []).join(',');
  // An empty query would find the whole shop.
  if (!query) return arrange([], []);
  const found = await ask((onSuccess, onFailure) =>
    productSearch({ query, page: 0, pageSize: 0, onSuccess, onFailure }),
  );
  return arrange(ranks, found.products ?? []);
}
