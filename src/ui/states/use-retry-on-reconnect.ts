import { useEffect, useEffectEvent, useState } from 'react';
import { onReconnect } from '@/platform/on-reconnect';
import { useIsInFront } from '../layout/use-is-in-front';

/**
 * Starts a load that failed for want of a connection once more when that is back. A covered page waits until it is in
 * front again: many then load by themselves, and nothing may happen over the page that covers it. Without `retry` nothing
 * waits.
 */
export function useRetryOnReconnect(retry: (() => void) | null | undefined): void {
  const start = useEffectEvent(() => retry?.());
  const isInFront = useIsInFront();
  const isWaiting = Boolean(retry);
  const [isDue, setIsDue] = useState(false);
  useEffect(() => (isWaiting ? onReconnect(() => setIsDue(true)) : undefined), [isWaiting]);
  useEffect(() => {
    if (!isDue || !isInFront) return;
    setIsDue(false);
    start();
  }, [isDue, isInFront]);
}
