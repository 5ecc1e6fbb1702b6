import { confirmedLink } from '@/flows/confirmed-link';
import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';
import { toCategory } from './category-link';

/** The ways to products through categories and brands. */
export const category: Feature = {
  name: 'category',
  routes: {
    Category: () => import('./screens/Category'),
    // The express layout has no tab for it: there it is opened as a page.
    CategoryPage: () => import('./screens/Category'),
    CategoryDetailPage: () => import('./screens/CategoryDetailPage'),
    CategoryDetailLandingPage: () => import('./screens/CategoryDetailLandingPage'),
    BrandDetailPage: () => import('./screens/BrandDetailPage'),
    SelectAllBrands: () => import('./screens/SelectAllBrands'),
  },
  opensOnTop: ['CategoryDetailPage', 'CategoryDetailLandingPage'],
  links: [confirmedLink(linkTo('CATEGORY', 'Category')), toCategory],
};
