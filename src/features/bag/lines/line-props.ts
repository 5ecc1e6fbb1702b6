import type { OrderEntryWsDTO } from '@/records/cart';

type OnEntry = (entry: OrderEntryWsDTO) => void;

/** The actions of a line. Keep the functions stable: a line only renders again when a prop changes. */
export interface LineActions {
  onPressProduct?: OnEntry;
  /** Without it a line has no swipe actions. */
  onPressDelete?: OnEntry;
  /** In the saved list this brings the product back into the bag. */
  onPressSaveForLater?: OnEntry;
  onPressAddToWishList?: OnEntry;
  /**
   * Stores a quantity, and resolves when `item` shows the outcome: with false if nothing was changed. Without it the
   * quantity is a text.
   */
  onChangeQtyAction?: (entry: OrderEntryWsDTO, quantity: number) => Promise<unknown>;
}

export interface LineProps extends LineActions {
  item: OrderEntryWsDTO;
  /** Its index in the list. */
  index?: number;

  /** The whole line is a checkbox. */
  isEditMode?: boolean;
  isSelected?: boolean;
  onClickEvent?: OnEntry;

  isSaveForLater?: boolean;
  isDisableEditQuantity?: boolean;
  isDisableSwipe?: boolean;
  /** A gift that has run out. */
  isOutOfStockProducts?: boolean;
  isErrorEntrie?: boolean;
  /** The number of its shipment within the group, from 1. */
  batchDeliveryOrder?: number;
  /** It is offered for the express bag. */
  isMoveCartEntry?: boolean;
  /** It is being moved to the standard bag. `isInsuffient` is the number of units that are left. */
  expressToStandardCartData?: { isOutOfStock?: boolean; isInsuffient?: number | string | null };
}
