import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';

/** Finding a store: by list, map and filters, for a visit, a product's stock or a pickup. And what stores offer. */
export const storeLocator: Feature = {
  name: 'store-locator',
  routes: {
    store_locator: () => import('./screens/StoreLocator'),
    StoreAdvSearchPage: () => import('./screens/StoreAdvSearchPage'),
    StoreAdvSearchSelectionPage: () => import('./screens/StoreAdvSearchSelectionPage'),
    StoreServicePage: () => import('./screens/StoreServicePage'),
    StoreServiceDetailPage: () => import('./screens/StoreServiceDetailPage'),
  },
  opensOnTop: ['StoreServiceDetailPage'],
  links: [linkTo('STORELOCATOR', 'store_locator')],
};
