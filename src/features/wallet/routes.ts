import type { ParamsToCome } from '@/navigation/routes';
import type { PasswordPageParams } from './password/types';

declare module '@/navigation/routes' {
  interface Routes {
    /** The current password, or the token of the mailed link. */
    EwalletResetPassword: { password: string } | { token: string };
    ChangeTradingPasswordSuccessfully: undefined;
    EWalletThankYouRemindPW: ParamsToCome;
    EWalletCR: ParamsToCome;
    EWalletEShopper: ParamsToCome;
    EWalletNotRegistrated: ParamsToCome;
    EWalletCouponQRCodePage: ParamsToCome;
    EWalletEvoucherSharePage: ParamsToCome;
    EWalletCouponShareSendPage: ParamsToCome;
    AddEgiftCardPage: ParamsToCome;
    EgiftRedeemAddCardPage: ParamsToCome;
    EgiftRedeemTC: ParamsToCome;
    EgiftRedeemAddCardFail: ParamsToCome;
    GiftFormFill: ParamsToCome;
    EgiftSendThankyou: ParamsToCome;
    EgiftBarcode: ParamsToCome;
    OffineRecharge: ParamsToCome;
    PrepayGiftPage: ParamsToCome;
    PaymentDetailList: ParamsToCome;
    EgiftBarcodeUsed: ParamsToCome;
    TolvarypayPasscodeSetupPage: PasswordPageParams;
    TolvarypayPasswordBindingPage: PasswordPageParams;
    TolvarypaySetupSuccessBackPage: undefined;
    ReceivedGiftCardDetail: ParamsToCome;
    TolvarypayCardNamePage: { isFirstCard: boolean; onClickBottomButton(cardName: string): void };
    TolvarypaySetupSuccessPage: { goNext(): void };
    TradingHistory: ParamsToCome;
  }
}
