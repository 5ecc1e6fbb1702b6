import type { ComponentType } from 'react';
import type { CartValidationResult, CartWsDTO, ZoneDeliveryModeValue } from '@/records/cart';
import type { CartType } from '../constants';
import type { BagSection } from './sections';

/** What blocks may ask of the bag. The functions stay the same for as long as the screen lives. */
export interface BagActions {
  /**
   * Loads and validates the carts again, under the overlay, which it lowers. `isRefreshing` leaves the overlay off.
   * Never rejects.
   */
  reloadMyBagMain(isRefreshing?: boolean): Promise<void>;
  /** Leads to the choice of delivery, or of the express address. */
  onPressDelivery(): void;
  /** Leads to wherever this way of delivery is set up: a store, a locker, an address. */
  onPressDeliveryItem(option: ZoneDeliveryModeValue): void;
}

export interface Bag {
  cartType: CartType;
  /** The current cart. What a reload left unchanged keeps its identity, so `memo` spares the other lines. */
  cart: CartWsDTO;
  validation: CartValidationResult | undefined;
  /** The cart's lines as the bag groups them, errors first. */
  sections: BagSection[];
  isEmpty: boolean;
  isExpressMode: boolean;
  /** False while the first screenful is drawn: long lists hold back their other rows until then. */
  isComplete: boolean;
  /** The list is scrolled away from its top. */
  isScrolled: boolean;
  actions: BagActions;
}

export interface BlockProps {
  bag: Bag;
}

export interface BagBlock {
  id: string;
  Block: ComponentType<BlockProps>;
  /** Which bags show it: unless given, those that hold something. */
  shownIn?: 'filled' | 'empty' | 'both';
  when?: (bag: Bag) => boolean;
}
