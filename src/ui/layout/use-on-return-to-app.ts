import { useRef } from 'react';
import { useIsInFront } from './use-is-in-front';
import { useOnLateReturn } from './use-on-foreground';
import { useOnUncovered } from './use-on-return';

/**
 * Runs when the shopper sees the screen again after some minutes in another app. If another page covers the screen then,
 * it waits until that closes. Screens that are also renewed on every return from another page call `useOnReturn` instead.
 */
export function useOnReturnToApp(work: () => void): void {
  const isInFront = useIsInFront();
  const isDue = useRef(false);
  useOnLateReturn(() => {
    isDue.current = !isInFront;
    if (isInFront) work();
  });
  useOnUncovered(() => {
    if (isDue.current) work();
    isDue.current = false;
  });
}
