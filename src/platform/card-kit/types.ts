/** What a payload of the backend is the answer to. */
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

/** The kit that keeps card data away from the app. It and the backend exchange payloads that only they can read. */
export interface CardKit {
  initPayload(setUp: KitSetUp): Promise<string>;
  /** Ends with the cards just bound (a binding's code) or all cards (a sync). Rejects when the kit refuses. */
  processPayload(payload: string, type: ProcessType): Promise<KitCard[]>;
  removeCard(token: string): Promise<string>;
  syncData(): Promise<string>;

  openAddCard(title: string): void;
  openPurchase(purchase: KitCard & { amount: string }): void;
  /** The shopper's next step, or nothing once the screens are closed. Until it is called again they take no other. */
  nextRequest(): Promise<KitRequest | undefined>;
  close(): void;
}
