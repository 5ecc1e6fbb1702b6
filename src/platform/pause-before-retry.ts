import { delay } from '@/basics/delay';
import { NetworkStatus } from './connectivity';

/**
 * How long an attempt waits for the connection, in milliseconds. Those of all `retryDelays` together still end before
 * the overlay does.
 */
const LONGEST_LOSS = 40_000;

/** The pause before an attempt to get an answer. It lasts while the device is offline: the attempt would be wasted. */
export async function pauseBeforeRetry(pause: number): Promise<void> {
  await delay(pause);
  let isOffline = false;
  let stop = () => {};
  const online = new Promise<void>((resolve) => {
    stop = NetworkStatus.onChange((isConnected) => {
      isOffline = !isConnected;
      if (isConnected) resolve();
    });
  });
  if (isOffline) await Promise.race([online, delay(LONGEST_LOSS)]);
  stop();
}
