import type { ReactElement, ReactNode } from 'react';
import type { CategoryKeyword } from '@/records/catalogue';
import type { ProductSearchResult, ProductWsDTO, SortOption } from '@/records/product';
import type { QueryInput } from '@/rules/product-list/search-query';
import type { ProductListOrigin, TileProduct } from '../types';
import type { GridPresses } from './grid/GridLine';
import type { ProductGridProps, ProductListHandle } from './grid/ProductGrid';

/** The search of the list. Without any of these the whole catalogue is listed. */
interface Search
  extends Pick<
    QueryInput,
    | 'query'
    | 'fullQuery'
    | 'category'
    | 'brand'
    | 'productBrandCode'
    | 'productCode'
    | 'productCodeArray'
    | 'promotionTagCodes'
    | 'allPromotionCodes'
    | 'supplierName'
    | 'couponCode'
    | 'queryData'
    | 'sortName'
  > {
  /** More parameters of the search, such as `sort`. */
  otherQuery?: Record<string, unknown>;
  /** Products a page; 20 by default. */
  limitProductNumber?: number;
  /** Off: no overlay while the list loads. On by default. */
  isEnableLoading?: boolean;
}

/** Products from the parent: the list shows them without a search. */
interface GivenProducts {
  rawProductData?: TileProduct[];
  products?: TileProduct[];
  /** Never searches, even when no products are given. */
  isDisableCallAPI?: boolean;
}

/** Lists that come from a recommendation or from the tag service. */
interface Recommended {
  /** `query` contains products that may interest the shopper: `totalItem` in all, a page of them at a time. */
  isFromYouMayInterested?: boolean;
  totalItem?: number;
  isAwooNununi?: boolean;
  /** "above": the page of the tags in `selectedKeywords`. "below": a category with tags to choose from. */
  awooNununiRelatedKeywordStyle?: 'above' | 'below';
  /** Names of the category and those above it, from the top, joined by "||". */
  awooSearchCategory?: string;
  selectedKeywords?: string[];
  sortData?: SortOption[];
  /** Without `keywords` while they load. */
  relatedKeywords?: { _id?: string; categoryCode?: string; keywords?: CategoryKeyword[] };
  onRelatedKeywordClick?: (keyword: CategoryKeyword) => void;
  /** The search came from a related word: its earlier results are not restored. */
  isRelatedKeywords?: boolean;
}

/** Identifies the list in the shop's statistics. */
export interface ListIdentity {
  listTitle?: string;
  brandname?: string;
  /** Name of the page template that a carousel is on. */
  cameFromTemplate?: string;
  promotionPayload?: { id?: string; name?: string };
  productType?: { name?: string; categoryCode?: string };
  selectedSubCategory?: { name?: string };
  /** Category names separated by "/". */
  searchCategory?: string;
}

interface Look
  extends Pick<ProductGridProps, 'isRow' | 'style' | 'hotBrands' | 'otherCategory'>,
    Pick<ProductGridProps, 'scrollEnabled' | 'shouldHideScrollBar' | 'addToCartAnimation'> {
  showFilterBar?: boolean;
  radiusFilter?: boolean;
  showRowColumnBtn?: boolean;
  isShowSort?: boolean;
  isShowFilter?: boolean;
  isDisableFilterCategory?: boolean;

  /** These are above the toolbar, in this order, and scroll with the list. */
  couponHeader?: ReactNode;
  customHeader?: ReactElement | null;
  customFirstView?: ReactNode;
  customFooter?: ReactNode;
  /** Advertised products are above the others. If explicitly off, there are none among the others either. */
  showAds?: boolean;
  bottomPadding?: number;
  handleIPhoneXPaddingBottom?: boolean;
}

interface Calls extends GridPresses, Pick<ProductGridProps, 'onRefresh' | 'onScrollOffset'> {
  onRef?: (list: ProductListHandle) => void;
  /** Called after each load, with all products. The end of the list counts as a failed load. */
  onApiCallIsSuccess?: (isSuccess: boolean, products: TileProduct[], extra: unknown) => void;
  onPLPCallApiIsExistProduct?: (hasProducts: boolean) => void;
  /** Called with false at the start, and with true after each successful load. */
  plpLoadingComplete?: (isDone: boolean) => void;
  gotBreadcrumbs?: (breadcrumbs: ProductSearchResult['breadcrumbs'], products: ProductWsDTO[] | undefined) => void;
  successGetProductDataCallBack?: (answer: ProductSearchResult) => void;
  onScrollSmartRecommendationSection?: (offset: number) => void;
}

export interface ProductListProps
  extends ProductListOrigin,
    Search,
    GivenProducts,
    Recommended,
    ListIdentity,
    Look,
    Calls {
  isFromPromotionLandingPage?: boolean;
}
