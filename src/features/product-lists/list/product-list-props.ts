import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CategoryKeyword, CategoryRecord } from '@/records/catalogue';
import type { ProductSearchResult, ProductWsDTO, SortOption } from '@/records/product';
import type { QueryInput } from '@/rules/product-list/search-query';
import type { BrandEntry } from '../grid-items/BrandCell';
import type { ProductListOrigin, TileProduct } from '../types';

export interface ProductListHandle {
  scrollToTop(): void;
}

/** A word by which the shop's customers search a category. */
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
  /** The products are hits of the hosted search, whose further pages the parent loads. */
  isAlgoliaSearch?: boolean;
  isAlgoliaEndOfList?: boolean;
  customOnEndReached?: () => void;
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

interface Look {
  style?: StyleProp<ViewStyle>;
  /** Starts with one product a line. */
  isRow?: boolean;
  showFilterBar?: boolean;
  radiusFilter?: boolean;
  showRowColumnBtn?: boolean;
  isShowSort?: boolean;
  isShowFilter?: boolean;
  isDisableFilterCategory?: boolean;
  /** For hits of the hosted search: the parent counts, sorts and filters. */
  hitCount?: ReactNode;
  isFiltered?: boolean;
  onSortingClick?: () => void;
  onFilterClick?: () => void;

  /** These are above the toolbar, in this order, and scroll with the list. */
  couponHeader?: ReactNode;
  /** Keep the element stable: a search list reloads for another one. */
  customHeader?: ReactElement | null;
  customFirstView?: ReactNode;
  customFooter?: ReactNode;
  /** Advertised products are above the others. If explicitly off, there are none among the others either. */
  showAds?: boolean;
  /** Brands of the category, among its products. */
  hotBrands?: BrandEntry[];
  /** Categories beside this one, before the products. */
  otherCategory?: CategoryRecord[];
  onOtherCategoryClick?: (category: CategoryRecord) => void;
  bottomPadding?: number;
  handleIPhoneXPaddingBottom?: boolean;

  /** Off: the surrounding page scrolls, and the list has its full height. */
  scrollEnabled?: boolean;
  shouldHideScrollBar?: boolean;
  isDisableHeartIcon?: boolean;
  /** Added products are animated towards the bag's tab. On by default. */
  addToCartAnimation?: boolean;
}

interface Calls {
  onRef?: (list: ProductListHandle) => void;
  /** Called after each load, with all products. The end of the list counts as a failed load. */
  onApiCallIsSuccess?: (isSuccess: boolean, products: TileProduct[], extra: unknown) => void;
  onPLPCallApiIsExistProduct?: (hasProducts: boolean) => void;
  /** Called with false at the start, and with true after each successful load. */
  plpLoadingComplete?: (isDone: boolean) => void;
  gotBreadcrumbs?: (breadcrumbs: ProductSearchResult['breadcrumbs'], products: ProductWsDTO[] | undefined) => void;
  successGetProductDataCallBack?: (answer: ProductSearchResult) => void;
  /** Enables pull to refresh; the parent reloads its data. */
  onRefresh?: () => void;
  onScrollOffset?: (offset: number) => void;
  onScrollSmartRecommendationSection?: (offset: number) => void;
  onPressItem?: (product: TileProduct, index: number) => void;
  onAddToCart?: (product: TileProduct, index: number) => void;
  onAddToWishList?: (product: TileProduct, index: number) => void;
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
