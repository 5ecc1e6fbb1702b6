import { testSetting } from './test-setting';

/**
 * Pauses before each attempt to get an answer, in milliseconds. A short loss of the connection lasts seconds; after a
 * quarter of a minute the shopper is told. Tests shorten them.
 */
export const retryDelays = testSetting<number[]>('retryDelays') ?? [0, 2000, 4000, 8000];
