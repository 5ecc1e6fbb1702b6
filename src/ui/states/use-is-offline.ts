import { useSyncExternalStore } from 'react';
import { NetworkStatus } from '@/platform/connectivity';

/**
 * How long a loss must last. Phones also report one, and at once the connection again, when they wake up or leave the
 * Wi-Fi for mobile data.
 */
const PATIENCE = 2000;

let isOffline = false;
let stop: (() => void) | undefined;
const listeners = new Set<() => void>();

function watch(): () => void {
  let loss: ReturnType<typeof setTimeout> | undefined;
  let isFirst = true;
  const set = (next: boolean) => {
    isOffline = next;
    for (const listener of listeners) listener();
  };
  const unsubscribe = NetworkStatus.onChange((isConnected) => {
    if (isConnected) {
      clearTimeout(loss);
      loss = undefined;
      set(false);
    } else loss ??= setTimeout(set, isFirst ? 0 : PATIENCE, true);
    isFirst = false;
  });
  return () => {
    clearTimeout(loss);
    isOffline = false;
    unsubscribe();
  };
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  stop ??= watch();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stop?.();
    stop = undefined;
  };
}

/**
 * Whether the connection has been lost for long enough to say so. The app counts as connected until the first report, so
 * that no start begins with a failure.
 */
export const useIsOffline = (): boolean => useSyncExternalStore(subscribe, () => isOffline);
