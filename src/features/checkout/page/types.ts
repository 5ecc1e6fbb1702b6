import type { ComponentType } from 'react';
import type { PaymentChoice } from '@/features/payment';
import type { CartWsDTO, DeliveryEstimate, OrderEntryWsDTO } from '@/records/cart';
import type { FormDefinition } from '@/records/form';
import type { RowId } from '../rows/row-order';

export interface TaxPayerInfo {
  name: string;
  cardNumber: string;
  mobileNumber: string;
}

/** Reported by the rows, for the checks before the order and for the order itself. */
export interface CheckoutMarks {
  deliverySlotId: string;
  /** The last requested option, standard (0) or express (1), and the address or store for which it was. */
  deliveryOption?: { option: 0 | 1; destination: string };
  /** When the page says that a standard delivery arrives. */
  estimate?: DeliveryEstimate;
  /** A change of the delivery that the shopper did not ask for. It stays beside the total until it is closed. */
  deliveryNotice?: string;

  // The pickup contact as typed. Missing parts come from the cart's address, else from the last one used.
  ccFirstname?: string;
  ccLastname?: string;
  ccMobileNumber?: string;
  ccMobileNumberCountryCode?: string;
  ccTaxCode?: string;

  /** The delivery row shows the form that a new card holder has to fill in. */
  isExtendedAddressForm?: boolean;
  isExtendedAddressFormComplete?: boolean;

  /** From the go-green row: whether the profile has an address; else what was typed, and whether it is valid. */
  hasEmail?: boolean;
  email?: string;
  isValidEmail?: boolean;

  taxPayerInfo: TaxPayerInfo;
  memberConfirmed?: boolean;
}

export type CheckoutSheet = 'payment' | 'promotion' | 'cvs';

/** Shown by the frame of the page alone. It changes often, and would render all rows again. */
export interface CheckoutProgress {
  /** A sequence of requests is in progress. */
  isBusy: boolean;
  /** The result of the last load of the cart. */
  cartLoad?: 'arrived' | 'failed';
}

export interface CheckoutState extends CheckoutMarks, CheckoutProgress {
  /** The last choice that the backend accepted. It contains what the cart does not, such as the one-click card. */
  lastChoice: PaymentChoice;
  /** The form whose rules the pickup contact's mobile number must meet. */
  CCFormInfoResponse?: { data?: FormDefinition };
  openSheet?: CheckoutSheet;
  /** The lines for which the last order was refused: they are sold out or short of stock. */
  shortLines: OrderEntryWsDTO[];
}

/** The same object for the page's lifetime. Its promises never reject: failures were already shown. */
export interface CheckoutActions {
  /** Reloads the cart under the overlay, and then sends "updateCart". */
  refreshCart(): Promise<void>;
  /**
   * Runs a row's own requests under the overlay. No order can be placed in the meantime; errors are passed to the
   * caller.
   */
  whileBusy<Result>(work: () => Promise<Result>): Promise<Result>;
  /** Shows a failed request, with the checkout's own rules for some refusals. */
  showFailure(error: unknown): void;
  mark(marks: Partial<CheckoutMarks>): void;
  setDeliverySlotId(id: string): void;

  /** Whether the options row may choose again after the next validation. */
  setRefreshDeliveryOption(isAllowed: boolean): void;
  /**
   * 0 is standard, 1 express; without an index the cart keeps its option, and gets the zone of its address. Resolves
   * with whether the cart now has that option.
   */
  selectDeliveryOption(index?: 0 | 1): Promise<boolean>;
  /** Checks and stores the pickup contact, and opens the sheet of convenience stores. */
  chooseConvenienceStore(): Promise<void>;

  openPaymentSheet(): void;
  /** Called when the payment sheet closes: hides it and applies the choice to the cart. */
  choosePayment(choice: PaymentChoice): Promise<void>;
  openPromotionSheet(): void;
  closePromotionSheet(choice?: PaymentChoice): Promise<void>;
  closeSheet(): void;

  /** The footer's press. */
  placeOrder(): Promise<void>;
}

/** The page's state and actions for its rows and sheets. The same object until one of its fields changes. */
export interface CheckoutPage extends Omit<CheckoutState, keyof CheckoutProgress | 'lastChoice'> {
  /** The store's current cart. */
  cart: CartWsDTO;
  /** The cart's payment, which is what will be charged. */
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
  /** For a row of products, in markets that show suppliers separately. */
  supplierName?: string;
}

export type Rows = Partial<Record<RowId, ComponentType<RowProps>>>;
