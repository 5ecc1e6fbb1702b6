import { useLayoutEffect, useRef } from 'react';
import { SystemBack } from '@/platform/system-back';
import { useIsInFront } from '../layout/use-is-in-front';

/**
 * For overlays: the Back button of the browser or of Android calls `close`, and the screen stays. An overlay that does
 * not close then keeps handling the button.
 */
export function useSystemBack(close: () => void, isOpen = true): void {
  const latest = useRef(close);
  latest.current = close;
  // Inactive under another screen: going back then closes that screen.
  const isOnTop = useIsInFront() && isOpen;
  // Synchronous with the rendering: a press on Back right after must not be handled by a closed overlay.
  useLayoutEffect(() => (isOnTop ? SystemBack.addLayer(() => latest.current()) : undefined), [isOnTop]);
}
