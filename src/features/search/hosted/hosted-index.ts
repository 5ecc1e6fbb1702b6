import { useState } from 'react';
import { asList } from '@/basics/as-list';
import { isProductionBuild } from '@/basics/is-production-build';
import { backendUrl, buildSettings } from '@/config/build/build-settings';
import { createIndexClient, type IndexAnswer, type IndexClient } from '@/platform/hosted-index';
import type { AlgoliaProductWsDTO } from '@/records/product';
import { ask } from '@/store/ask';
import { CartSelectors } from '@/store/cart-selectors';
import { storeState } from '@/store/current-store';
import { SearchActions } from '@/store/search/actions';
import { useLoad } from '@/ui/states/page-load';
import type { HitStats } from './HitCountText';

/** A product from the index. The ids identify it and its search in reports to the index. */
export type ProductHit = AlgoliaProductWsDTO & { objectID: string; __queryID: string };

export interface HostedIndex {
  client: IndexClient;
  productIndex: string;
  /** The indices with the same products in different orders, `productIndex` first. */
  sorts: { index: string; displayName?: string }[];
  suggestionIndex?: string;
  faqIndex?: string;
  /** In express mode: the word that marks the serving store's products in the records. */
  expressStoreToken: string;
}

/** Builds for shoppers use the service itself, unless they name an address. The others use the stand-in. */
const address = () => (isProductionBuild() ? buildSettings.backends?.searchIndex : backendUrl('searchIndex'));

function storedIndex(): HostedIndex | undefined {
  const state = storeState();
  const settings = state.search.algoliaSearchIndex;
  const sorts = asList(settings?.algoliaSearchIndexList);
  if (!settings || !sorts[0]) return undefined;
  return {
    client: createIndexClient(settings.algoliaID ?? '', settings.algoliaApiKey ?? '', address()),
    productIndex: sorts[0].index,
    sorts,
    suggestionIndex: settings.algoliaQuerySuggestionIndex,
    faqIndex: settings.algoliaFAQIndex,
    expressStoreToken: state.cart.isExpressMode ? `store${CartSelectors.getExpressStoreId(state)}` : '',
  };
}

async function fetchIndex(): Promise<HostedIndex> {
  await ask((done, failed) => SearchActions.getAlgoliaSearchIndex({}, done, failed));
  const index = storedIndex();
  if (!index) throw new Error('The settings name no search index');
  return index;
}

/** The market's index, for the lifetime of a page. Its settings are loaded unless the store has them. */
export function useHostedIndex() {
  const [stored] = useState(storedIndex);
  const load = useLoad(async () => stored ?? fetchIndex());
  return {
    index: stored ?? load.data,
    wasStored: stored !== undefined,
    hasFailed: load.status === 'failed',
    retry: load.reload,
  };
}

export const productHits = (answer?: IndexAnswer<object>): ProductHit[] =>
  asList(answer?.hits).map((hit) => ({ ...hit, __queryID: answer?.queryID ?? '' }) as ProductHit);

/** An index with a sort order leaves out the least relevant hits, and counts them separately. */
export function statsOf({ nbHits = 0, nbSortedHits, appliedRelevancyStrictness = 0 }: IndexAnswer<object>): HitStats {
  return { nbHits, nbSortedHits, areHitsSorted: appliedRelevancyStrictness > 0 && nbSortedHits !== nbHits };
}
