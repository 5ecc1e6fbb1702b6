import { useCallback, useRef } from 'react';
import { WarningPopUp } from '@/features/product-lists';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductSearchResult } from '@/records/product';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import type { ProductPage } from '../../page/types';

/**
 * Returns a function that asks for the shopper's age when the found products are for adults; declining leaves the page.
 * It asks once, and not on the page of an adults' product, which has asked already.
 */
export function useAgeQuestion({ setting }: ProductPage): (found: ProductSearchResult) => void {
  const isInFront = useRef(false);
  isInFront.current = useIsInFront();
  const wasAsked = useRef(setting.isAdultsOnly);
  return useCallback(({ ovraIsAdultOnly }) => {
    if (!ovraIsAdultOnly || wasAsked.current || !isInFront.current) return;
    wasAsked.current = true;
    WarningPopUp.showWarningPopUp({ noCallback: NavigationService.goBack });
  }, []);
}
