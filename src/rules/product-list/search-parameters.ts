import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { currentStore } from '@/store/current-store';

/** What a list's searches send beside their query: the express shop's index, or which engine finds typed words. */
export function searchParameters(isFromSearch = false): { solrindex?: string; useDefaultSearch?: false } {
  if (currentStore.state()?.cart.isExpressMode) return { solrindex: `${currentStore.region()}index` };
  return isFromSearch && BuConfigFlags.isSearchBridgewellEnabled() === true ? { useDefaultSearch: false } : {};
}
