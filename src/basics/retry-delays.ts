import { testSetting } from './test-setting';

/**
 * The pause before each further attempt to get an answer, in milliseconds. A short loss of the connection lasts seconds;
 * after a quarter of a minute the shopper is told. While the device is offline, `pauseBeforeRetry` makes them longer. They
 * apply to lost answers of changes, to the question whether an order was paid, and to the live chat. Tests shorten them.
 */
export const retryDelays = testSetting<number[]>('retryDelays') ?? [0, 2000, 4000, 8000];
