import { marketFacts } from '@/config/market-facts';

interface Programme {
  mid: string;
  pid: string;
}

/** The network interprets these two as "no programme". */
const none: Programme = { mid: 'mid', pid: 'pid' };

export function eventProgramme(market: string): Programme {
  const { merchant, events } = marketFacts(market).affiliate ?? {};
  return merchant && events ? { mid: merchant, pid: events } : none;
}

export function firstLaunchProgramme(market: string): Programme {
  const { affiliate } = marketFacts(market);
  return affiliate ? { mid: affiliate.merchant, pid: affiliate.firstLaunch } : none;
}
