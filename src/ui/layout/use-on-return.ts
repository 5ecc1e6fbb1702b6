import { useIsInFront } from './use-is-in-front';
import { useOnChange } from './use-on-change';
import { useOnLateReturn } from './use-on-foreground';

/** Runs whenever the page closes that covered the screen. */
export function useOnUncovered(work: () => void): void {
  const isInFront = useIsInFront();
  useOnChange(isInFront, () => isInFront && work());
}

/**
 * Runs whenever the shopper sees the screen again: when the page closes that covered it, and on the return after some
 * minutes in another app.
 */
export function useOnReturn(work: () => void): void {
  const isInFront = useIsInFront();
  useOnUncovered(work);
  useOnLateReturn(() => isInFront && work());
}
