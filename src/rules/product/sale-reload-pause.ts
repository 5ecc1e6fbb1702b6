/**
 * How long to wait before a page loads anew because a flash sale has begun or ended, in milliseconds. Everybody who
 * waits for the sale has its products open: without a pause all of them would load in the same second.
 */
export const saleReloadPause = (): number => Math.random() * 4000;
