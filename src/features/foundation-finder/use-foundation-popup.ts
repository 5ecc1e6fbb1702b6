import { useCallback, useRef } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { Interruptions } from '@/navigation/interruptions';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductSearchResult } from '@/records/product';
import { useIsInFront } from '@/ui/layout/use-is-in-front';

/**
 * Returns a function that advertises the finder over an unfiltered list of foundations. It does so once: a page that
 * reloads on the shopper's return would otherwise open the pop-up again and again.
 */
export function useFoundationPopup(): (found: ProductSearchResult) => void {
  const isInFront = useRef(false);
  isInFront.current = useIsInFront();
  const wasOffered = useRef(false);
  return useCallback(({ ovraIsFoundation, breadcrumbs }) => {
    if (wasOffered.current || !isInFront.current || !Interruptions.areWelcome()) return;
    if (!BuConfigFlags.isFoundationPopupOn() || !ovraIsFoundation || breadcrumbs?.length !== 1) return;
    wasOffered.current = true;
    NavigationService.push('FoundationPopupPage');
  }, []);
}
