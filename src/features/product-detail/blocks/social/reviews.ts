import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import type { ProductPage } from '../../page/types';

export const reviewCount = ({ data }: ProductPage): number => data.pdpReviews?.reviews?.length ?? 0;

export function openReviews(product: ProductWsDTO): void {
  FaEventLog.sendFAEventLog(FaEventName.BIG_DATA_PRODUCT_REVIEW, {
    eventCategory: 'Interaction',
    eventAction: 'ProductReviewEvent',
    eventLabel: product.baseProduct,
  });
  const route = BuConfigFlags.isEnableReviewEnhancement() ? 'ProductReviewListPageHK' : 'ProductReviewListPage';
  // Pushed: a shared link may open this while another product's reviews are open below.
  NavigationService.push(route, { product });
}
