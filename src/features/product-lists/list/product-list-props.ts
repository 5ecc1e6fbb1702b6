import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CategoryRecord } from '@/records/catalogue';
import type { ProductSearchResult, ProductWsDTO, SortOption } from '@/records/product';
import type { QueryInput } from '@/rules/product-list/search-query';
import type { BrandEntry } from '../grid-items/BrandCell';
import type { ProductListOrigin, TileProduct } from '../types';

export interface ProductListHandle {
  scrollToTop(): void;
}

/** A word that the shop's customers search a category by. */
export interface CategoryKeyword {
  original?: string;
  display?: string;
}

/** What the list looks for. Without any of it the whole catalogue is listed. */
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
  /** Off: the screen stays free for touches while the list loads. On by default. */
  isEnableLoading?: boolean;
}

/** Products that the owner brings: the list shows them and searches nothing. */
interface GivenProducts {
  rawProductData?: TileProduct[];
  products?: TileProduct[];
  /** Searches nothing even when no products are given. */
  isDisableCallAPI?: boolean;
  /** The products are hits of the hosted search, which the owner pages through. */
  isAlgoliaSearch?: boolean;
  isAlgoliaEndOfList?: boolean;
  customOnEndReached?: () => void;
}

/** Lists that come from a recommendation or from the tag service. */
interface Recommended {
  /** `query` names products that may interest the shopper: `totalItem` in all, a page of them at a time. */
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
  /** The search came from a related word: its earlier results do not come back. */
  isRelatedKeywords?: boolean;
}

/** By what the shop's statistics know the list. */
export interface ListIdentity {
  listTitle?: string;
  brandname?: string;
  /** Name of the page template that a carousel stands on. */
  cameFromTemplate?: string;
  promotionPayload?: { id?: string; name?: string };
  productType?: { name?: string; categoryCode?: string };
  selectedSubCategory?: { name?: string };
  /** Category names parted by "/". */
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
  /** For hits of the hosted search: the owner counts, sorts and filters. */
  hitCount?: ReactNode;
  isFiltered?: boolean;
  onSortingClick?: () => void;
  onFilterClick?: () => void;

  /** These scroll along, in this order, above the toolbar. */
  couponHeader?: ReactNode;
  /** Keep the element: a search list loads anew for another one. */
  customHeader?: ReactElement | null;
  customFirstView?: ReactNode;
  customFooter?: ReactNode;
  /** Advertised products stand above the others. Explicitly off, there are none among the others either. */
  showAds?: boolean;
  /** Brands of the category, among its products. */
  hotBrands?: BrandEntry[];
  /** Categories beside this one, before the products. */
  otherCategory?: CategoryRecord[];
  onOtherCategoryClick?: (category: CategoryRecord) => void;
  bottomPadding?: number;
  handleIPhoneXPaddingBottom?: boolean;

  /** Off: the page around it scrolls, and the list stands in it in full height. */
  scrollEnabled?: boolean;
  shouldHideScrollBar?: boolean;
  isDisableHeartIcon?: boolean;
  /** Added products fly to the bag's tab. On by default. */
  addToCartAnimation?: boolean;
}

interface Calls {
  onRef?: (list: ProductListHandle) => void;
  /** After each load, with all products shown. The end of the list counts as a load that failed. */
  onApiCallIsSuccess?: (isSuccess: boolean, products: TileProduct[], extra: unknown) => void;
  onPLPCallApiIsExistProduct?: (hasProducts: boolean) => void;
  /** False at the start, true after each load that brought products. */
  plpLoadingComplete?: (isDone: boolean) => void;
  gotBreadcrumbs?: (breadcrumbs: ProductSearchResult['breadcrumbs'], products: ProductWsDTO[] | undefined) => void;
  successGetProductDataCallBack?: (answer: ProductSearchResult) => void;
  /** Lets the shopper pull the list down; the owner loads its data anew. */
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
