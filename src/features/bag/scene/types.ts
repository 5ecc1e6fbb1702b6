import type { ComponentType } from 'react';
import type { CartValidationResult, CartWsDTO, ZoneDeliveryModeValue } from '@/records/cart';
import type { CartType } from '../constants';
import type { BagSection } from './sections';

/** What the bag offers to its blocks. The functions are stable for the screen's lifetime. */
export interface BagActions {
  /** Loads and validates the carts again, under the overlay unless `isRefreshing`. Never rejects. */
  reloadMyBagMain(isRefreshing?: boolean): Promise<void>;
  /** Opens the choice of delivery, or of the express address. */
  onPressDelivery(): void;
  /** Opens the page on which this delivery method is set up: a store, a locker, an address. */
  onPressDeliveryItem(option: ZoneDeliveryModeValue): void;
}

export interface Bag {
  cartType: CartType;
  /**
   * The current cart. Objects that a reload has not changed keep their identity, so that `memo` skips the other lines.
   */
  cart: CartWsDTO;
  validation: CartValidationResult | undefined;
  /** The cart's lines as the bag groups them, errors first. */
  sections: BagSection[];
  isEmpty: boolean;
  isExpressMode: boolean;
  /** False while the first screenful renders: long lists defer their other rows until then. */
  isComplete: boolean;
  /** The list is not at its top. */
  isScrolled: boolean;
  actions: BagActions;
}

export interface BlockProps {
  bag: Bag;
}

export interface BagBlock {
  id: string;
  Block: ComponentType<BlockProps>;
  /** The bags that show it: by default those with products. */
  shownIn?: 'filled' | 'empty' | 'both';
  when?: (bag: Bag) => boolean;
}
