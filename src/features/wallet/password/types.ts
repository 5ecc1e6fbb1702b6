/** What the password guards. The pages choose their words by whether a value contains "EGIFT" or "PREPAID". */
export const OperationTypes = {
  TYPE_PREPAID_QRCODE: 'TYPE_PREPAID_QRCODE',
  TYPE_EGIFT_QRCODE: 'TYPE_EGIFT_QRCODE',
  TYPE_PREPAID_ACTIVE: 'TYPE_PREPAID_ACTIVE',
  TYPE_EGIFT_ACTIVE: 'TYPE_EGIFT_ACTIVE',
  TYPE_BIND_TOLVARYPAY: 'TYPE_BIND_TOLVARYPAY',
  TYPE_CHECKOUT_TOLVARYPAY: 'TYPE_CHECKOUT_TOLVARYPAY',
  TYPE_BARCODE_TOLVARYPAY: 'TYPE_BARCODE_TOLVARYPAY',
  TYPE_RESET_TRANSACTIONPASSWORD: 'TYPE_RESET_TRANSACTIONPASSWORD',
} as const;

export type OperationType = keyof typeof OperationTypes;

/** What the backend has accepted: the password, or the linked phone. Empty when the entry was skipped. */
export interface Proof {
  password?: string;
  deviceId?: string;
  deviceToken?: string;
}

export interface TransactionPasswordRequest {
  type: OperationType;
  /** The card whose pay code is wanted. */
  id?: string;
  /** The address of an e-gift card's picture, for the page of its pay code. */
  cardFace?: string;
  /** Asks on a page. Else the screen in front must draw `CheckoutPaymentPasswordBottomSheet`. */
  isFullScreen?: boolean;
  /** It is enough that the member has a password. */
  skipEnterPW?: boolean;
  /** False asks for the password also of a member who signs in by face or finger. */
  isEnableBiometric?: boolean;
  /** Runs in place of the type's own step, once sheet or page have closed. */
  onSuccess?(proof: Proof): void;
  /** Called once on every way out without a proof. */
  onCancel?(): void;
}

export interface PasswordPageParams {
  type: OperationType;
  /** Takes the password that the backend has accepted, and closes the page. */
  onSuccess(password: string): void;
}
