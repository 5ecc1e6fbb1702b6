import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';

/** A link to a shared review leads on from the product to its reviews. */
export function openSharedReview(product: ProductWsDTO): void {
  FaEventLog.sendFAEventLog(FaEventName.BIG_DATA_PRODUCT_REVIEW, {
    eventCategory: 'Interaction',
    eventAction: 'ProductReviewEvent',
    eventLabel: product.baseProduct,
  });
  const route = BuConfigFlags.isEnableReviewEnhancement() ? 'ProductReviewListPageHK' : 'ProductReviewListPage';
  NavigationService.navigate(route, { product });
}
