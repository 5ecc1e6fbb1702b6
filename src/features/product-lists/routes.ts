import type { ProductSearchResult } from '@/records/product';
import type { ProductListProps } from './list/product-list-props';
import type { SupplierLink } from './screens/SupplierTabs';

export interface ProductListPageParams
  extends Pick<
    ProductListProps,
    | 'fullQuery'
    | 'otherQuery'
    | 'isDisableFilterCategory'
    | 'category'
    | 'brand'
    | 'productBrandCode'
    | 'supplierName'
    | 'limitProductNumber'
    | 'isDisableCallAPI'
    | 'couponHeader'
    | 'couponCode'
  > {
  title?: string;
  queryString?: string;
  /** "isBuyAgain": what the member bought before, in `buyItAgainListRowData`. */
  type?: string;
  buyItAgainListRowData?: ProductSearchResult;
  /** A supplier's shop: its categories become tabs. */
  isSupplier?: boolean;
  headerData?: SupplierLink & { childList?: SupplierLink[] };
  /** The words of a tag, whose page this is. */
  nununiSelectedTag?: string;
  isAwooNununi?: boolean;
  isFromDeeplink?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    GeneralProductListPage: ProductListPageParams;
    /** The same page for a tag, under the name that analytics uses. */
    nununi_landing_page: ProductListPageParams;
  }
}
