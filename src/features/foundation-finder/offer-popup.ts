import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductSearchResult } from '@/records/product';

/** Advertises the finder over a list of foundations that no filter has narrowed. */
export function offerFoundationPopup({ ovraIsFoundation, breadcrumbs }: ProductSearchResult): void {
  if (BuConfigFlags.isFoundationPopupOn() && ovraIsFoundation && breadcrumbs?.length === 1) {
    NavigationService.push('FoundationPopupPage');
  }
}
