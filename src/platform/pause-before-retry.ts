import { delay } from '@/basics/delay';
import { retryDelays } from '@/basics/retry-delays';
import { NetworkStatus } from './connectivity';

/**
 * How long an attempt waits for the connection, in milliseconds. All attempts together end before the overlay does, which
 * lasts three minutes.
 */
const LONGEST_LOSS = 160_000 / retryDelays.length;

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
