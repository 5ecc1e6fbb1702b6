/**
 * Sent by the root reducer to the slices when the shopper has moved from one market to another. Nobody else dispatches
 * it.
 */
export const MARKET_CHANGED = '@store/MARKET_CHANGED';
