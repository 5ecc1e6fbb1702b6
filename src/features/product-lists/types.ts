import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { AlgoliaProductWsDTO, ProductWsDTO } from '@/records/product';
import type { FlashSaleType } from '@/rules/product/flash-sale-utils';

// Types shared by the parts of a product list: tiles, toolbar, sort sheet and filter panel.

/** The origin of a list's products: the list passes it to every tile, which adds it to its reports. */
export interface ProductListOrigin {
  isFromSearch?: boolean;
  isCategory?: boolean;
  isFromHomePage?: boolean;
  /** The recommendation behind the list. */
  sourceKeyword?: SourceKeyword;
  /** The previous page, which identifies the list in the shop's statistics. */
  prevPageId?: string;
  prevPageTitle?: string;
  /** The feature that shows the product, such as "tintly". */
  productFeature?: string;
}

export interface SourceKeyword {
  _id?: string;
  original?: string;
  display?: string;
  product_code?: string;
}

export interface FlashSaleTileData {
  layoutType?: FlashSaleType;
  /** ISO 8601. */
  promotion?: { startDate?: string; endDate?: string };
  serverTime?: string;
}

/** A result of the hosted index, which has none of the commerce backend's other fields. */
type IndexHit = AlgoliaProductWsDTO & {
  [Field in Exclude<keyof ProductWsDTO, keyof AlgoliaProductWsDTO>]?: undefined;
};

export type TileProduct = ProductWsDTO | IndexHit;

/** How a tile looks. */
interface ProductLook {
  /** Picture beside the text, for one product a line; else above it, for two. */
  isRowMode?: boolean;
  /** The small form of the try-on strip. */
  isARViewDesign?: boolean;
  /** Shown under the name: the shade that is worn. */
  subtitle?: ReactNode;
  isEnableShadow?: boolean;
  isSmallImage?: boolean;
  width?: number;
  style?: StyleProp<ViewStyle>;
  /** Address of the picture to show instead of the product's own. */
  productImage?: string;
  leftRightPadding?: number;
  /** Stays as it is while pressed. */
  disableHighLight?: boolean;

  isDisablePromotionView?: boolean;
  isDisableRatingView?: boolean;
  isDisableHeartIcon?: boolean;
  isDisableNotifyIcon?: boolean;
  isDisableCartButton?: boolean;
  isDisableNumberAddToCart?: boolean;
  isShowSocialProofMessaging?: boolean;
  /** Off: no neighbour has colours to choose, so their line is left out. */
  isBesideColours?: boolean;
}

/** Variants of a plain product tile. */
interface ProductRole {
  /** A sponsored product. */
  isAds?: boolean;
  showProductSliderButtons?: boolean;
  onNextButtonClick?: () => void;
  isRedemptionOffer?: boolean;
  isFromNotifyMe?: boolean;
  isSaveForLater?: boolean;
  isReorder?: boolean;
  isGwp?: boolean;
  isFlashSales?: boolean;
  flashSaleData?: FlashSaleTileData;
  /** Until when it can be bought with e-stamps. */
  redeemDate?: string | number | Date;
  showQuantity?: boolean;
  quantity?: number;
  /** The page lets products be selected: a tap only calls `onPressItem`. */
  isEditMode?: boolean;
  isChecked?: boolean;
}

interface ProductPresses {
  /** A tap opens no product page. */
  disablePDP?: boolean;
  /** The same; the stepper hears of it too. */
  showDisableAlertOnAddToCart?: boolean;
  /** The bag is full: no cap on the count and no messages after an add. */
  fullCart?: boolean;
  onPressItem?: (product: TileProduct) => void;
  /** Before an add. */
  onAddToCart?: (product: TileProduct) => void;
  /** Replaces the tile's own add-to-cart events for analytics and attribution. */
  reportAdd?: () => void;
  /** After the bag changed, with the quantity that the backend answered. */
  onPressAddToCart?: (product: TileProduct, index?: number, quantity?: number) => void;
  /** The count increases: the position on the page from which the product flies to the bag. */
  onCartClickAnimation?: (pageX: number, pageY: number) => void;
  onPressHeart?: (wasHeart: boolean) => void;
  onPressNotifyMe?: (wasNotify: boolean) => void;
}

/** `Product`, the tile. */
export interface ProductProps extends ProductListOrigin, ProductLook, ProductRole, ProductPresses {
  /** Undefined while it loads: a placeholder is shown. */
  productData?: TileProduct | null;
  /** The product is a hit of the hosted search. */
  isAlgolia?: boolean;
  /** Place in the list. */
  index?: number;
}

/** `ProductListFilterBar`, the toolbar above the products. */
export interface ProductListFilterBarProps {
  style?: StyleProp<ViewStyle>;
  itemCount?: number;
  /** One product a line. */
  isRow?: boolean;
  /** No products yet: placeholders replace the texts. */
  isLoading?: boolean;
  isFiltered?: boolean;
  /** The current products offer nothing to filter by. */
  hideFilter?: boolean;
  /** The list has a filter at all. On by default, like the three below. */
  isShowFilter?: boolean;
  isShowSort?: boolean;
  showRowColumnBtn?: boolean;
  showTolvaryOnlyBtn?: boolean;
  sortName?: string;
  /** Replaces the count: a hosted search shows its own. */
  hitCount?: ReactNode;
  onSortingButtonPressed?: () => void;
  onFilterButtonPressed?: () => void;
  onRowColumnButtonPressed?: () => void;
  tolvaryOnlyButtonPressed?: () => void;
}
