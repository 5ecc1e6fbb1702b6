import type { ParamsToCome } from '@/navigation/routes';

interface SettingParams {
  /** The language has just been changed: push messages are to follow it. */
  isChangeLanguage?: boolean;
  /** How many screens the way back closes. Without it, it leads to the Account tab. */
  popBack?: number;
}

interface MemberCardParams {
  /** Closing the page starts the app anew. */
  isFromSplash?: boolean;
  /** The shop cannot be reached: the points are not asked for. */
  isFromSplashFail?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    'My-account|Setting': SettingParams | undefined;
    orvelleCardQRCodePage: MemberCardParams | undefined;
    OrvelleCardQRCodePage: MemberCardParams | undefined;
    Account: undefined;
    NotifyMe: ParamsToCome;
    my_account_setting_myaccountdetail: ParamsToCome;
    ChangeMobile: ParamsToCome;
    my_account_setting_profilepicture: ParamsToCome;
    ChangePassword: ParamsToCome;
    FriendGetFriendPage: undefined;
    FacebookSetting: ParamsToCome;
    PaymentDetails: ParamsToCome;
    DeleteAccountPage: ParamsToCome;
    DeleteAccountStepTwoPage: ParamsToCome;
  }
}
