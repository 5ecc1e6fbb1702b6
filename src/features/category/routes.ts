import type { CategoryRecord } from '@/records/catalogue';
import type { CategoryPageParams } from './details/category-tabs';

declare module '@/navigation/routes' {
  interface Routes {
    /** `index` 1 opens the brands. */
    Category: { index?: number } | undefined;
    CategoryPage: Routes['Category'];
    CategoryDetailPage: CategoryPageParams;
    CategoryDetailLandingPage: { selectedCategory: CategoryRecord };
    // No screen uses these yet.
    BrandDetailPage: undefined;
    SelectAllBrands: undefined;
  }
}
