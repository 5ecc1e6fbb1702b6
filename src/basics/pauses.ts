/**
 * Pauses before each attempt to get an answer, in milliseconds: a short loss of the connection lasts seconds. Beside the
 * code that waits, so that tests can shorten them.
 */
export const pauses = [0, 2000, 4000, 8000, 16_000];
