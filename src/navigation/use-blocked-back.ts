import { useEffect } from 'react';
import { type BlockableScreen, blockBack } from './block-back';

/**
 * For a page whose previous steps are of no use any more, and for a request whose result only the page can show: in
 * browsers the overlay does not block Back.
 */
export function useBlockedBack(navigation: BlockableScreen | undefined, isBlocked = true): void {
  useEffect(() => (navigation && isBlocked ? blockBack(navigation) : undefined), [navigation, isBlocked]);
}
