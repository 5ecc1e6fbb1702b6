import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';

/** Products in lists: the tile, the list with its sort and filter, and a page for any list. */
export const productLists: Feature = {
  name: 'product-lists',
  routes: {
    GeneralProductListPage: () => import('./screens/GeneralProductListPage'),
    nununi_landing_page: () => import('./screens/GeneralProductListPage'),
  },
  opensOnTop: ['GeneralProductListPage', 'nununi_landing_page'],
  links: [
    linkTo('SEARCH', 'GeneralProductListPage', (fullQuery, { redeemDigitalCoupon }) => ({
      fullQuery,
      isFromDeeplink: true,
      ...(redeemDigitalCoupon && { couponCode: redeemDigitalCoupon }),
    })),
  ],
};
