import { allBut, type SliceRules, whole } from './slice-rules';

/**
 * Sent by the root reducer to the cart slice, which knows what to keep of each market, when the shopper has moved from
 * one to another. Nobody else dispatches it. `from` and `to` are the ids of the markets.
 */
export const MARKET_CHANGED = '@store/MARKET_CHANGED';

/**
 * What belongs to the whole app or is stored by market. Everything else is content of the current market: when its load
 * fails after a change of market, none is better than the old market's.
 */
export const outlastsMarket: SliceRules = {
  app: allBut(
    'appMsgList',
    'staticContentList',
    'tessacardRegionList',
    'translations',
    'optionsList',
    'postOfficePostalCode',
  ),
  appData: allBut('configurationListWsDTO', 'formWsDTO'),
  appUi: whole,
  biometric: whole,
  bottomSheet: whole,
  home: whole,
  notification: whole,
  // Each market sells a member card of its own, or none.
  store: allBut('baseStores', 'languages', 'defaultLanguage'),
  // Somebody else may be signed in there.
  user: allBut('userHasdedId'),
  uxcam: whole,
  vaz2uz: whole,
};
