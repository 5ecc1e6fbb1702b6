import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';

/** The member's wallet, and the transaction password that protects it. */
export const wallet: Feature = {
  name: 'wallet',
  isUninterrupted: true,
  links: [
    {
      ...linkTo('RESETTRANSACTIONPASSWORD', 'EwalletResetPassword', (_, { token }) => (token ? { token } : false)),
      isForMembers: true,
    },
    { ...linkTo('PREPAYGIFT', 'PrepayGiftPage'), isForMembers: true },
    { ...linkTo('TOLVARYPAYCARDS', 'PaymentDetailList'), isForMembers: true },
  ],
  routes: {
    TolvarypayPasscodeSetupPage: () => import('./screens/TolvarypayPasscodeSetupPage'),
    TolvarypayPasswordBindingPage: () => import('./screens/TolvarypayPasswordBindingPage'),
    TolvarypaySetupSuccessBackPage: () => import('./screens/TolvarypaySetupSuccessBackPage'),
    EwalletResetPassword: () => import('./screens/EwalletResetPassword'),
    ChangeTradingPasswordSuccessfully: () => import('./screens/ChangeTradingPasswordSuccessfully'),
    EWalletThankYouRemindPW: () => import('./screens/EWalletThankYouRemindPW'),
    EWalletCR: () => import('./screens/EWalletCR'),
    EWalletEShopper: () => import('./screens/EWalletEShopper'),
    EWalletNotRegistrated: () => import('./screens/EWalletNotRegistrated'),
    EWalletCouponQRCodePage: () => import('./screens/EWalletCouponQRCodePage'),
    EWalletEvoucherSharePage: () => import('./screens/EWalletEvoucherSharePage'),
    EWalletCouponShareSendPage: () => import('./screens/EWalletCouponShareSendPage'),
    PrepayGiftPage: () => import('./screens/PrepayGiftPage'),
    TradingHistory: () => import('./screens/TradingHistory'),
    PaymentDetailList: () => import('./screens/PaymentDetailList'),
    EgiftBarcode: () => import('./screens/EgiftBarcode'),
    EgiftBarcodeUsed: () => import('./screens/EgiftBarcodeUsed'),
    OffineRecharge: () => import('./screens/OffineRecharge'),
    AddEgiftCardPage: () => import('./screens/AddEGiftCardPage'),
    ReceivedGiftCardDetail: () => import('./screens/ReceivedGiftCardDetail'),
    EgiftRedeemAddCardPage: () => import('./screens/EgiftRedeemAddCardPage'),
    EgiftRedeemTC: () => import('./screens/EgiftRedeemTC'),
    EgiftRedeemAddCardFail: () => import('./screens/EgiftRedeemAddCardFail'),
    GiftFormFill: () => import('./screens/GiftFormFill'),
    EgiftSendThankyou: () => import('./screens/EgiftSendThankyou'),
  },
  opensOnTop: [
    'EWalletCouponQRCodePage',
    'EWalletEvoucherSharePage',
    'EgiftRedeemTC',
    'GiftFormFill',
    'ReceivedGiftCardDetail',
    'TradingHistory',
  ],
};
