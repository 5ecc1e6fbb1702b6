/** The step that a payload of the backend answers. */
export const TolvaryPayProcessType = {
  init: 'SSMobileWalletKitPayloadTypeInit',
  bindCard: 'SSMobileWalletKitPayloadTypeBindCard',
  otp: 'SSMobileWalletKitPayloadTypeOTP',
  resendOtp: 'SSMobileWalletKitPayloadTypeResendOTP',
  syncData: 'SSMobileWalletKitPayloadTypeSyncData',
  removeCard: 'SSMobileWalletKitPayloadTypeRemoveCard',
  inAppPurchase: 'SSMobileWalletKitPayloadTypeInAppPurchase',
} as const;
export type ProcessType = (typeof TolvaryPayProcessType)[keyof typeof TolvaryPayProcessType];

export interface KitCard {
  /** The backend's `token`. */
  cardId: string;
  maskedPAN?: string;
}

export interface KitSetUp {
  merchantId: string;
  memberNumber: string;
  normalMerchantId: string;
  normalTerminalId: string;
}

/** What the shopper did on one of the kit's screens, with the payload for the backend. */
export interface KitRequest {
  kind: 'submitBindCard' | 'submitOTP' | 'resendOTP' | 'inAppPurchase' | 'submitPaymentOTP';
  payload: string;
}

/** The kit that keeps card data out of the app. It and the backend exchange payloads that only they can read. */
export interface CardKit {
  initPayload(setUp: KitSetUp): Promise<string>;
  /**
   * Resolves with the cards just bound (for a binding's code) or all cards (for a sync). Rejects when the kit refuses.
   */
  processPayload(payload: string, type: ProcessType): Promise<KitCard[]>;
  removeCard(token: string): Promise<string>;
  syncData(): Promise<string>;

  openAddCard(title: string): void;
  openPurchase(purchase: KitCard & { amount: string }): void;
  /**
   * Resolves with the shopper's next step, or with nothing once the screens are closed. Until it is called again,
   * further steps are blocked.
   */
  nextRequest(): Promise<KitRequest | undefined>;
  close(): void;
}
