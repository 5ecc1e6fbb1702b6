import { DateUtils } from '@/basics/date-utils';
import { currentStore } from '@/store/current-store';
import { APP_ENVIRONMENT } from './build/build-config';
import { type MarketCode, type MarketFacts, marketOf, markets } from './markets';

/**
 * The chosen market. Before one is chosen, and for an unknown id, it is the build's; the test builds for all markets have
 * none.
 */
export const currentMarket = (marketId: string = currentStore.region()): MarketCode | undefined =>
  marketOf(marketId) ?? marketOf(APP_ENVIRONMENT);

/** How the chosen market differs from the others. */
export const marketFacts = (marketId?: string): MarketFacts => markets[currentMarket(marketId) ?? 'hk'];

DateUtils.followMarket(() => marketFacts().dateOrder === 'year first');

/** The value of the `curr` parameter, where calls have one. */
export function queryCurrency(marketId?: string): string | undefined {
  const { currency, omitsCurrencyInCalls } = marketFacts(marketId);
  return omitsCurrencyInCalls ? undefined : currency;
}
