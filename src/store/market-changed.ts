/**
 * Sent by the root reducer to the slices when the shopper has moved from one market to another. Nobody else dispatches
 * it. `from` and `to` are the ids of the markets.
 */
export const MARKET_CHANGED = '@store/MARKET_CHANGED';
