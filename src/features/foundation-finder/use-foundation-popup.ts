import { useCallback, useRef } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductSearchResult } from '@/records/product';
import { useIsInFront } from '@/ui/layout/use-is-in-front';

/**
 * Gives a function that advertises the finder over a list of foundations that no filter has narrowed. It does so once:
 * a page that reloads on the shopper's return would otherwise open the pop-up each time that it is closed.
 */
export function useFoundationPopup(): (found: ProductSearchResult) => void {
  const isInFront = useRef(false);
  isInFront.current = useIsInFront();
  const wasOffered = useRef(false);
  return useCallback(({ ovraIsFoundation, breadcrumbs }) => {
    if (wasOffered.current || !isInFront.current) return;
    if (!BuConfigFlags.isFoundationPopupOn() || !ovraIsFoundation || breadcrumbs?.length !== 1) return;
    wasOffered.current = true;
    NavigationService.push('FoundationPopupPage');
  }, []);
}
