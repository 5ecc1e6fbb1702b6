import { useIsInFront } from './use-is-in-front';
import { useOnChange } from './use-on-change';
import { useOnLateReturn } from './use-on-foreground';

// Which hook runs when the shopper is back. Coming from another tab counts as a page that closes.
//
//                  | the page above closes | some minutes in another app  | a moment there | at first
// useOnReturn      | yes                   | yes                          |                |
// useOnReturnToApp |                       | yes, once the page is seen   |                |
// useOnUncovered   | yes                   |                              |                |
// useOnFocus       | yes                   |                              |                | yes
// useOnLateReturn  |                       | yes, also behind a page      |                |
// useLateReturns   |                       | the same, as a number for an effect's dependencies
// useOnForeground  |                       | yes, also behind a page      | yes            |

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
