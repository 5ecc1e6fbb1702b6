import { useEffect } from 'react';
import { blockBack } from '@/navigation/block-back';
import type { ScreenNavigation } from '@/navigation/routes';

/** Once the account exists, the previous steps are of no use: the page is left by its own buttons only. */
export function useBlockedBack(navigation: ScreenNavigation, isBlocked = true): void {
  useEffect(() => (isBlocked ? blockBack(navigation) : undefined), [navigation, isBlocked]);
}
