import { reportUnwished } from '@/analytics/personal-list-events';
import { pendingListChangesSent } from '@/flows/member-lists';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask } from '@/store/ask';
import { currentStore, dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { WishlistActions } from '@/store/wishlist/actions';

export async function loadWishes(): Promise<ProductWsDTO[]> {
  await pendingListChangesSent();
  return ask((done, failed) => WishlistActions.getDefaultWishlist({}, done, failed));
}

/** Hearts on other screens are emptied at once; the service fills them again when the backend refuses. */
export function deleteWishes(codes: string[]) {
  dispatch(PdpActions.delWishlistPersonalized(codes));
  return ask((done, failed) => WishlistActions.deleteWishlistProduct(codes, done, failed));
}

export const reportDeleted = (product: ProductWsDTO): void =>
  reportUnwished({
    item: ProductUtils.getAnalyticsParameters(product),
    isExpress: Boolean(currentStore.state()?.cart.isExpressMode),
  });
