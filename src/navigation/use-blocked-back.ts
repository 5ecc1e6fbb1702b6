import { useEffect } from 'react';
import { blockBack } from './block-back';
import type { ScreenNavigation } from './routes';

/**
 * For a page whose previous steps are of no use any more, and for a request whose result only the page can show: in
 * browsers the overlay does not block Back.
 */
export function useBlockedBack(navigation: ScreenNavigation, isBlocked = true): void {
  useEffect(() => (isBlocked ? blockBack(navigation) : undefined), [navigation, isBlocked]);
}
