import type { Feature } from '@/navigation/features';

/** The page of the member's wish list. The hearts that fill it belong to the tile and the product page. */
export const wishList: Feature = {
  name: 'wish-list',
  routes: { my_account_wishlistdetail: () => import('./screens/WishList') },
};
