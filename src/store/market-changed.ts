/** What the root reducer tells the slices when the shopper has moved from one market to another. Nobody dispatches it. */
export const MARKET_CHANGED = '@store/MARKET_CHANGED';
