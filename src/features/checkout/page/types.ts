import type { ComponentType } from 'react';
import type { PaymentChoice } from '@/features/payment';
import type { CartWsDTO, DeliveryGroup } from '@/records/cart';
import type { FormDefinition } from '@/records/form';
import type { RowId } from '../rows/row-order';

export interface TaxPayerInfo {
  name: string;
  cardNumber: string;
  mobileNumber: string;
}

/** What the rows tell the page, for the checks before the order and for the order itself. */
export interface CheckoutMarks {
  deliverySlotId: string;

  // Who picks the order up, as typed. What was not typed comes from the cart's address, else from the last one used.
  ccFirstname?: string;
  ccLastname?: string;
  ccMobileNumber?: string;
  ccMobileNumberCountryCode?: string;
  ccTaxCode?: string;

  /** The delivery row shows the form that a new card holder has to fill in. */
  isExtendedAddressForm?: boolean;
  isExtendedAddressFormComplete?: boolean;

  /** The go-green row: the profile has an address; else what was typed, and whether that is one. */
  hasEmail?: boolean;
  email?: string;
  isValidEmail?: boolean;

  taxPayerInfo: TaxPayerInfo;
  memberConfirmed?: boolean;
}

export type CheckoutSheet = 'payment' | 'promotion' | 'cvs';

export interface CheckoutState extends CheckoutMarks {
  /** The last choice that the backend accepted. It knows what the cart does not, such as the one-click card. */
  lastChoice: PaymentChoice;
  /** A chain of requests is under way. */
  isBusy: boolean;
  /** How the last load of the cart has ended. */
  cartLoad?: 'arrived' | 'failed';
  /** The form whose rules the pickup contact's mobile number must meet. */
  CCFormInfoResponse?: { data?: FormDefinition };
  openSheet?: CheckoutSheet;
}

/** The same object for the page's life. No promise of it rejects: the shopper has been told. */
export interface CheckoutActions {
  /** Reloads the cart under the overlay, and ends with "updateCart". */
  refreshCart(): Promise<void>;
  /** Runs a row's own requests under the overlay. No order is placed meanwhile; what is thrown goes to the caller. */
  whileBusy<Result>(work: () => Promise<Result>): Promise<Result>;
  /** Tells of a failed request, with the checkout's own rules for some refusals. */
  showFailure(error: unknown): void;
  mark(marks: Partial<CheckoutMarks>): void;
  setDeliverySlotId(id: string): void;

  /** Whether the options row may choose anew after the next validation. */
  setRefreshDeliveryOption(isAllowed: boolean): void;
  /** 0 is standard, 1 express. Ends with whether the cart now has that option. */
  selectDeliveryOption(index: 0 | 1): Promise<boolean>;
  /** Checks and stores the pickup contact, and opens the sheet of convenience stores. */
  chooseConvenienceStore(): Promise<void>;

  openPaymentSheet(): void;
  /** The closing report of the payment sheet: hides it and puts the choice on the cart. */
  choosePayment(choice: PaymentChoice): Promise<void>;
  openPromotionSheet(): void;
  closePromotionSheet(choice?: PaymentChoice): Promise<void>;
  closeSheet(): void;

  /** The footer's press. */
  placeOrder(): Promise<void>;
}

/** What a row or a sheet knows of the page. */
export interface CheckoutPage extends CheckoutState {
  /** The store's current cart. */
  cart: CartWsDTO;
  /** What the cart carries, and so what will be charged. */
  payment: PaymentChoice;
  isExpressMode: boolean;
  /** A new card holder confirms their details in a row, not on the extended address page. */
  enableNewMemberFlow: boolean;
  /** More than one party delivers. */
  multipleDelivery: boolean;
  actions: CheckoutActions;
}

export interface RowProps {
  page: CheckoutPage;
  /** Of a row of products, in markets that show each supplier apart. */
  extra?: DeliveryGroup;
}

export type Rows = Partial<Record<RowId, ComponentType<RowProps>>>;
