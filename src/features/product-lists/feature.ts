import type { Feature } from '@/navigation/features';

/** Products in lists: the tile, the list with its sort and filter, and a page for any list. */
export const productLists: Feature = {
  name: 'product-lists',
  routes: {
    GeneralProductListPage: () => import('./screens/GeneralProductListPage'),
    nununi_landing_page: () => import('./screens/GeneralProductListPage'),
  },
  opensOnTop: ['GeneralProductListPage', 'nununi_landing_page'],
};
