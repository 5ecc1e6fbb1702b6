import type { ReactNode } from 'react';
import type { CartWsDTO } from '@/records/cart';
import type { PaymentImageEntry, PaymentModeEntry, SavedPaymentCard, TolvaryPayCard } from '@/records/payment';
import type { DockedButtonProps } from '@/ui/buttons/DockedButton';
import type { PaymentChoice } from '../payment-choice';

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
 * The sheet is open for as long as its owner draws it, and an owner cancels by no longer doing so. The owner loads the
 * modes, saved cards and icons into the store, and puts the choice on its cart.
 */
export interface PaymentSheetProps {
  cart: CartWsDTO;
  /** What is chosen when the sheet opens. */
  choice?: PaymentChoice;
  /** Called once. `hasChangedCart`: the sheet has dropped offers or set a mode itself, so the cart needs a reload. */
  onCloseEnd?(choice: PaymentChoice, hasChangedCart: boolean): void;
  /** Hears every change, and with `isPrepayRecharge` also what the sheet opens with. */
  onSelectPaymentMethod?(selection: PaymentMethodSelection): void;
  /** Closing buys a member card, so only the button closes it. Back calls `onCancel`. */
  isRegisterPage?: boolean;
  onCancel?(): void;
  /** Off: the rows stand in the owner's page, without a sheet. */
  isBottomSheetModel?: boolean;
  isPrepayRecharge?: boolean;
  recharge?: RechargeAmounts;
  disableDefaultPaymentMethod?: boolean;
  footer?: ReactNode;
  /** In place of the button that confirms. */
  bottomButton?: DockedButtonProps;
}

/** What the sheet's rules know of the market, the member and the cart. */
export interface SheetFacts {
  modes: PaymentModeEntry[];
  cards: SavedPaymentCard[];
  /** The codes of the modes that mean a card. */
  cardModeCodes: string[];
  isHongKong: boolean;
  isStaff: boolean;
  /** Staff want their discount. */
  linkCardToggle: boolean;
  /** The cart has an offer that only the card linked to the partner bank's programme earns. */
  hasProgrammeOffer: boolean;
  /** The cart has products that are paid for when they are picked up. */
  isPayAndPick: boolean;
}

/** What a press on a row asks for. */
export interface RowPress {
  mode: PaymentModeEntry;
  card?: SavedPaymentCard;
  subGateway?: string;
  oneClickCard?: TolvaryPayCard;
  /** The row is the one of the staff discount. */
  enrolled?: boolean;
}

/** What every row is given. */
export interface Sheet extends SheetFacts {
  cart: CartWsDTO;
  images: PaymentImageEntry[];
  selection: PaymentChoice;
  /** The press that waits for the backend's consent. */
  pending?: RowPress;
  choose(press: RowPress): void;
  setSaveToken(saveToken: boolean): void;
  /** Closes the sheet once OVO knows the number. Ends with what is wrong with it, if anything. */
  checkOvoNumber(mobileNumber: string): Promise<string | undefined>;
}

export interface ModeProps {
  mode: PaymentModeEntry;
  sheet: Sheet;
}
