import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { pendingListChangesSent } from '@/flows/member-lists';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask } from '@/store/ask';
import { currentStore, dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { WishlistActions } from '@/store/wishlist/actions';

/** The limit of a product that has none. */
const MOST_UNITS = 99;

export const codeOf = (product: ProductWsDTO): string => ProductUtils.getProductVariantCode(product);

export async function loadWishes(): Promise<ProductWsDTO[]> {
  await pendingListChangesSent();
  const products = await ask((done, failed) => WishlistActions.getDefaultWishlist({}, done, failed));
  return products.map((product) => ({ ...product, maxOrderQuantity: product.maxOrderQuantity || MOST_UNITS }));
}

/** Hearts on other screens are emptied at once; the service fills them again when the backend refuses. */
export function deleteWishes(codes: string[]) {
  dispatch(PdpActions.delWishlistPersonalized(codes));
  return ask((done, failed) => WishlistActions.deleteWishlistProduct(codes, done, failed));
}

export function reportDeleted(product: ProductWsDTO): void {
  const { REMOVE_FROM_WISHLIST, REMOVE_FROM_WISHLIST_EXPRESS } = FaEventName;
  const name = currentStore.state()?.cart.isExpressMode ? REMOVE_FROM_WISHLIST_EXPRESS : REMOVE_FROM_WISHLIST;
  const item = ProductUtils.getAnalyticsParameters(product);
  FaEventLog.sendDeleteFormWishListEventLog(name, item);
  UxcamEvents.removeFromWishListEvent({ name: item.productName, price: item.productPrice });
}
