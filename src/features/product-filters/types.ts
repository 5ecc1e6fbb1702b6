import type { Ref } from 'react';
import type { ProductSearchResult, SortOption } from '@/records/product';

export interface SortingSheetHandle {
  showSheet(): void;
  hideSheet(): void;
}

/** `ProductListSortingSheet`. It opens when it is mounted; its owner unmounts it after either call. */
export interface ProductListSortingSheetProps {
  ref?: Ref<SortingSheetHandle>;
  /** When none is selected, the first one gets selected by modifying this very list. */
  sorterData?: SortOption[];
  /** A choice was made: the whole list, with that option alone selected. */
  onSortingConfirm?: (sorts: SortOption[]) => void;
  /** Closed without a choice. */
  onStopSort?: () => void;
}

export interface PriceBounds {
  min: number;
  max: number;
}

/**
 * `ItemFilter`, the filter panel. It opens when it is mounted; its parent unmounts it after `onClickApply` or
 * `onCancel`. A cancelled visit has no effects: the panel reports the choices only when they are applied.
 */
export interface ItemFilterProps {
  /** The list's current answer. */
  apiData?: ProductSearchResult;
  /** Its first answer, without a filter, to which a reset returns. */
  firstTimeData?: ProductSearchResult;
  isFiltered?: boolean;
  currentPrice?: PriceBounds | null;
  /** Home delivery is ticked. */
  isStoreHomeDStatus?: boolean;
  isDisableFilterCategory?: boolean;
  isFromSearch?: boolean;
  /** Code of the current sort. */
  sort?: string;
  /** Products a page; 20 by default. */
  limitProductNumber?: number;

  // On apply, in this order
  /** The query for the answer, if the panel has searched. */
  currentQuery?: (query: string) => void;
  getCurrentPrice?: (price: PriceBounds | null) => void;
  filterHomeDChange?: (isHomeDelivery: boolean) => void;
  /** The answer to show from now on, and whether it is filtered. */
  onClickApply: (answer: ProductSearchResult | undefined, isFiltered: boolean) => void;

  /** Closed without apply. */
  onCancel: () => void;
}
