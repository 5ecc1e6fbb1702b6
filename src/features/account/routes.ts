import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    'My-account|Setting': { isChangeLanguage?: boolean } | undefined;
    orvelleCardQRCodePage: { isFromSplash?: boolean } | undefined;
    OrvelleCardQRCodePage: { isFromSplash?: boolean } | undefined;
    Account: ParamsToCome;
    NotifyMe: ParamsToCome;
    my_account_setting_myaccountdetail: ParamsToCome;
    ChangeMobile: ParamsToCome;
    my_account_setting_profilepicture: ParamsToCome;
    ChangePassword: ParamsToCome;
    FriendGetFriendPage: ParamsToCome;
    FacebookSetting: ParamsToCome;
    PaymentDetails: ParamsToCome;
    DeleteAccountPage: ParamsToCome;
    DeleteAccountStepTwoPage: ParamsToCome;
  }
}
