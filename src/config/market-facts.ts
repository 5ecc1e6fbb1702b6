import { DateUtils } from '@/basics/date-utils';
import { currentStore } from '@/store/current-store';
import { APP_ENVIRONMENT } from './build/build-config';
import { type MarketFacts, marketOf, markets } from './markets';

/** How the chosen market differs from the others. Before one is chosen, and for an unknown id, the build's counts. */
export const marketFacts = (marketId: string = currentStore.region()): MarketFacts =>
  markets[marketOf(marketId) ?? marketOf(APP_ENVIRONMENT) ?? 'hk'];

DateUtils.followMarket(() => marketFacts().dateOrder === 'year first');

/** The value of the `curr` parameter, where calls have one. */
export function queryCurrency(marketId?: string): string | undefined {
  const { currency, omitsCurrencyInCalls } = marketFacts(marketId);
  return omitsCurrencyInCalls ? undefined : currency;
}
