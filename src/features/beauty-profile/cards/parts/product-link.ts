import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { Images } from '@/ui/pictures/images';

/** The list that a product stands in, for the analytics. */
export interface ProductListName {
  listId: string;
  listName: string;
}

export const profileList = (listName: string): ProductListName => ({ listId: FaEventName.BP_ITEM_LIST_ID, listName });

export function openProduct(
  product: ProductWsDTO,
  index: number,
  list: ProductListName,
  variantCode = ProductUtils.getProductVariantCode(product),
): void {
  FaEventLog.sendSelectItemEventLog(ProductUtils.getAnalyticsParameters(product), index, list.listId, list.listName);
  NavigationService.push('ProductDetailPage', { productCode: product.code, variantCode, ...list });
}

export function productPicture(product: ProductWsDTO | undefined) {
  const uri = ProductUtils.getPDPProductCoverImage(product);
  return uri ? { uri } : Images.icon_default_square();
}
