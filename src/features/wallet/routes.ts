import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    EwalletResetPassword: ParamsToCome;
    ChangeTradingPasswordSuccessfully: ParamsToCome;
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
    TolvarypayPasscodeSetupPage: ParamsToCome;
    TolvarypayPasswordBindingPage: ParamsToCome;
    TolvarypaySetupSuccessBackPage: ParamsToCome;
    ReceivedGiftCardDetail: ParamsToCome;
    TolvarypayCardNamePage: { isFirstCard: boolean; onClickBottomButton(cardName: string): void };
    TolvarypaySetupSuccessPage: { goNext(): void };
    SelectEgift: ParamsToCome;
    TradingHistory: ParamsToCome;
  }
}
