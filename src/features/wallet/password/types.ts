/** The protected actions. The pages choose their texts by whether a value contains "EGIFT" or "PREPAID". */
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

/** The proof that the backend has accepted: the password, or the linked phone. Empty when the entry was skipped. */
export interface Proof {
  password?: string;
  deviceId?: string;
  deviceToken?: string;
}

export interface TransactionPasswordRequest {
  type: OperationType;
  /** The card whose pay code is requested. */
  id?: string;
  /** The address of an e-gift card's picture, for the page of its pay code. */
  cardFace?: string;
  /** Asks on a page. Otherwise the current screen must render `CheckoutPaymentPasswordBottomSheet`. */
  isFullScreen?: boolean;
  /** It is sufficient that the member has a password. */
  skipEnterPW?: boolean;
  /** False requests the password even from a member with a biometric sign-in. */
  isEnableBiometric?: boolean;
  /** Replaces the type's own step, once sheet or page have closed. */
  onSuccess?(proof: Proof): void;
  /** Called once whenever the flow ends without a proof. */
  onCancel?(): void;
}

export interface PasswordPageParams {
  type: OperationType;
  /** Gets the password that the backend has accepted, and closes the page. */
  onSuccess(password: string): void;
}
