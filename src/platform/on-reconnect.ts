import { NetworkStatus } from './connectivity';

/** Calls the listener whenever a lost connection is back. Returns the unsubscribe function. */
export function onReconnect(listener: () => void): () => void {
  let isLost = false;
  return NetworkStatus.onChange((isConnected) => {
    if (isConnected && isLost) listener();
    isLost = !isConnected;
  });
}
