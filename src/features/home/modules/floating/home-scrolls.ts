/** The event by which the home tells that its page scrolls: open floating buttons then shrink to the edge. */
export const HOME_SCROLLS = 'homeScrolls';
