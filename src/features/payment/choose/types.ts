import type { ReactNode } from 'react';
import type { CartWsDTO } from '@/records/cart';
import type { PaymentImageEntry, PaymentModeEntry, SavedPaymentCard, TolvaryPayCard } from '@/records/payment';
import type { DockedButtonProps } from '@/ui/buttons/DockedButton';
import type { PaymentChoice } from './payment-choice';

export interface PaymentMethodSelection extends PaymentChoice {
  /** The prepaid card is recharged at a till. */
  isOfflineRecharge: boolean;
}

export interface RechargeAmounts {
  rechargeAmountOption: string[];
  selectedRechargeAmount?: string;
  onSelectRechargeAmount(amount: string): void;
}

/**
 * The sheet is open for as long as its parent renders it, and is cancelled by unmounting it. The parent loads the
 * modes, saved cards and icons into the store, and applies the choice to its cart.
 */
export interface PaymentSheetProps {
  cart: CartWsDTO;
  /** The initial selection. */
  choice?: PaymentChoice;
  /** The sheet was closed with a complete choice. On the register page only its button does so. Called once. */
  onCloseEnd?(choice: PaymentChoice): void;
  /** The sheet was closed in any other way: nothing changes. */
  onCancel?(): void;
  /** Called at every change, and with `isPrepayRecharge` also with the initial selection. */
  onSelectPaymentMethod?(selection: PaymentMethodSelection): void;
  /** Closing buys a member card, so the sheet has no cross, and a press beside it does not close it. */
  isRegisterPage?: boolean;
  /** Off: the rows are part of the parent's page, without a sheet. */
  isBottomSheetModel?: boolean;
  isPrepayRecharge?: boolean;
  recharge?: RechargeAmounts;
  disableDefaultPaymentMethod?: boolean;
  footer?: ReactNode;
  /** Replaces the confirm button. */
  bottomButton?: DockedButtonProps;
}

/** What the sheet's rules need to know about the market, the member and the cart. */
export interface SheetFacts {
  modes: PaymentModeEntry[];
  cards: SavedPaymentCard[];
  /** The codes of the card payment modes. */
  cardModeCodes: string[];
  hasCardProgramme: boolean;
  isStaff: boolean;
  /** Staff want their discount. */
  linkCardToggle: boolean;
  /** The cart has an offer that only the card linked to the partner bank's programme earns. */
  hasProgrammeOffer: boolean;
  /** The cart has products that are paid for when they are picked up. */
  isPayAndPick: boolean;
}

/** The selection that a press on a row requests. */
export interface RowPress {
  mode: PaymentModeEntry;
  card?: SavedPaymentCard;
  subGateway?: string;
  oneClickCard?: TolvaryPayCard;
  /** The row is the one of the staff discount. */
  enrolled?: boolean;
}

/** The props of every row. */
export interface Sheet extends SheetFacts {
  cart: CartWsDTO;
  images: PaymentImageEntry[];
  selection: PaymentChoice;
  /** The press that waits for the backend's approval. */
  pending?: RowPress;
  choose(press: RowPress): void;
  setSaveToken(saveToken: boolean): void;
  /** Closes the sheet once OVO has verified the number. Resolves with what is wrong with it, if anything. */
  checkOvoNumber(mobileNumber: string): Promise<string | undefined>;
}

export interface ModeProps {
  mode: PaymentModeEntry;
  sheet: Sheet;
}
