import { useLayoutEffect, useRef } from 'react';
import { SystemBack } from '@/platform/system-back';
import { useIsInFront } from '../layout/use-is-in-front';

/**
 * For what lies over a screen: the Back button of the browser or of Android calls `close`, and the screen stays. What
 * does not close then keeps the button to itself.
 */
export function useSystemBack(close: () => void, isOpen = true): void {
  const latest = useRef(close);
  latest.current = close;
  // Under another screen it waits: going back then closes that screen.
  const isOnTop = useIsInFront() && isOpen;
  // Goes with what is drawn: a press on Back right after must not be taken for one that closes it.
  useLayoutEffect(() => (isOnTop ? SystemBack.addLayer(() => latest.current()) : undefined), [isOnTop]);
}
