/** The kinds of page that `LandingPage` shows. */
export const LandingPageType = {
  Brand: 'Brand',
  ProductBrandCode: 'ProductBrandCode',
  Category: 'Category',
  Promotion: 'Promotion',
  StoreServices: 'StoreServices',
  Supplier: 'Supplier',
  MakeupBrand: 'MakeupBrand',
} as const;
export type LandingPageType = keyof typeof LandingPageType;
