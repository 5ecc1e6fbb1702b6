import { useEffect, useEffectEvent } from 'react';
import { onReconnect } from '@/platform/on-reconnect';

/** Starts a load that failed for want of a connection once more when that is back. Without `retry` nothing waits. */
export function useRetryOnReconnect(retry: (() => void) | null | undefined): void {
  const start = useEffectEvent(() => retry?.());
  const isWaiting = Boolean(retry);
  useEffect(() => (isWaiting ? onReconnect(() => start()) : undefined), [isWaiting]);
}
