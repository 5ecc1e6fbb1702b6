/** After the loss of its answer, a backend may still be at work on a request for as long as this. In milliseconds. */
const longestWork = 90_000;

/**
 * Whether a backend may still act on a request whose answer was lost then, by the device's clock. That clock may have
 * been set back since.
 */
export const mayStillArrive = (lostAt: number): boolean => Math.abs(Date.now() - lostAt) < longestWork;
