import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { currentStore } from '@/store/current-store';

/**
 * The parameters of a list's searches besides the query: the express shop's index, or the search engine for typed
 * words.
 */
export function searchParameters(isFromSearch = false): { solrindex?: string; useDefaultSearch?: false } {
  if (currentStore.state()?.cart.isExpressMode) return { solrindex: `${currentStore.region()}index` };
  return isFromSearch && BuConfigFlags.isSearchBridgewellEnabled() === true ? { useDefaultSearch: false } : {};
}
