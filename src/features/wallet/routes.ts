import type { EdenredVoucher, VoucherBarcode } from '@/records/wallet';
import type { InboxMessage } from '@/store/inbox/slice';
import type { PasswordPageParams } from './password/types';

/** The card whose pay code is shown. */
export interface PayingCard {
  isGiftCard?: boolean;
  giftCardId?: string;
  prepayCardId?: string;
}

interface PayCodeParams extends PayingCard {
  giftCardCode?: string;
  prepayCardCode?: string;
  expiredDate?: string;
  cardFace?: string;
  isBacktoMyAccount?: boolean;
}

export interface PaymentResult {
  /** Set exactly when the payment has succeeded. */
  checkoutOrderNumber?: string;
  /** The order whose payment has failed. */
  orderNumber?: string;
  /** An order of which nobody knows yet whether it is paid. */
  unconfirmedOrderNumber?: string;
  /** The return from a provider's app that could not be checked with the backend. */
  pspCode?: string;
  linkData?: string;
}

declare module '@/navigation/routes' {
  interface Routes {
    /** The current password, or the token of the mailed link. */
    EwalletResetPassword: { password: string } | { token: string };
    ChangeTradingPasswordSuccessfully: undefined;
    EWalletThankYouRemindPW: { isHadTransactionPassword?: boolean } | undefined;
    EWalletCR: { isBacktoMyAccount?: boolean } | undefined;
    EWalletCouponQRCodePage:
      | { coupon: EdenredVoucher; fromCouponDetailPage?: boolean }
      | { vouchers: EdenredVoucher[]; qrCodeData: VoucherBarcode };
    EWalletEvoucherSharePage: { vouchers: EdenredVoucher; isCoupon: boolean };
    EWalletCouponShareSendPage: { isSuccess: boolean; errorMsg: string };
    AddEgiftCardPage: undefined;
    EgiftRedeemAddCardPage: { isFromInbox: boolean };
    EgiftRedeemTC: { isFromEGift?: boolean; giftCardId?: string; checkCode?: string } | undefined;
    EgiftRedeemAddCardFail: { giftCardId: string };
    GiftFormFill: { cardId: string; message: string };
    EgiftSendThankyou: PaymentResult & { receiverEmail?: string; isBacktoMyAccount?: boolean };
    EgiftBarcode: PayCodeParams;
    OffineRecharge: PaymentResult & { isPayment?: boolean; rechargeAmount?: string };
    PrepayGiftPage: { openPrepay?: boolean; isAddGiftCard?: boolean; isBacktoMyAccount?: boolean } | undefined;
    PaymentDetailList: undefined;
    EgiftBarcodeUsed: PayingCard;
    TolvarypayPasscodeSetupPage: PasswordPageParams;
    TolvarypayPasswordBindingPage: PasswordPageParams;
    TolvarypaySetupSuccessBackPage: undefined;
    ReceivedGiftCardDetail: { inboxInfo: InboxMessage; readCallback?: () => void };
    TolvarypayCardNamePage: { isFirstCard: boolean; onClickBottomButton(cardName: string): void };
    TolvarypaySetupSuccessPage: { goNext(): void };
    TradingHistory: { cardId: string };
    // No screen uses these yet.
    EWalletEShopper: undefined;
    EWalletNotRegistrated: undefined;
  }
}
