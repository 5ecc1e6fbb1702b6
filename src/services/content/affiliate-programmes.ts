interface Programme {
  mid: string;
  pid: string;
}

/** Merchant and programme ids at the affiliate network, by market: for ordinary events, and for the first launch. */
const programmes: Partial<Record<string, { merchant: string; events: string; firstLaunch: string }>> = {
  tvyid: { merchant: '2112517', events: '38521', firstLaunch: '38528' },
  tvymy: { merchant: '2112511', events: '38529', firstLaunch: '38529' },
  tvyph: { merchant: '2112506', events: '38530', firstLaunch: '38530' },
  tvysg: { merchant: '2112498', events: '38514', firstLaunch: '38531' },
  tvytw: { merchant: '2112513', events: '38520', firstLaunch: '38532' },
  tvyth: { merchant: '2112518', events: '38522', firstLaunch: '38533' },
};

/** The network interprets these two as "no programme". */
const none: Programme = { mid: 'mid', pid: 'pid' };

export function eventProgramme(market: string): Programme {
  const found = programmes[market];
  return found ? { mid: found.merchant, pid: found.events } : none;
}

export function firstLaunchProgramme(market: string): Programme {
  // Vietnam reports installations only.
  if (market === 'tvyvn') return { mid: '2112507', pid: '38534' };
  const found = programmes[market];
  return found ? { mid: found.merchant, pid: found.firstLaunch } : none;
}
