import type { DeleteAccountQuestion } from '@/store/profile/slice';

export interface MobileNumber {
  /** Such as "+852". */
  prefix: string;
  number: string;
}

export interface TakenPhoto {
  /** Without a "data:" prefix. */
  fileBase64: string;
  fileExtension: string;
  filePath: string;
}

/** Empty in a market that does not ask why a member leaves. */
export interface DeletionReason {
  selectedAnswer?: NonNullable<DeleteAccountQuestion['answerList']>[number];
  otherText?: string;
}

interface ProfileParams {
  /** The page is closed and the Account tab opened. */
  isFromThankYouPage?: boolean;
  /** Replaces the profile's number, and is confirmed and saved at once. */
  newMobile?: MobileNumber;
}

interface SettingParams {
  /** The language has just been changed: push messages are to follow it. */
  isChangeLanguage?: boolean;
  /** How many screens going back closes. Without it, the Account tab opens. */
  popBack?: number;
}

interface MemberCardParams {
  /** Closing the page starts the app again. */
  isFromSplash?: boolean;
  /** The shop cannot be reached: the points are not requested. */
  isFromSplashFail?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    'My-account|Setting': SettingParams | undefined;
    orvelleCardQRCodePage: MemberCardParams | undefined;
    OrvelleCardQRCodePage: MemberCardParams | undefined;
    Account: undefined;
    NotifyMe: undefined;
    my_account_setting_myaccountdetail: ProfileParams | undefined;
    ChangeMobile: { onUpdateMobileNumber?(prefix: string, number: string): void } | undefined;
    my_account_setting_profilepicture: { callback?(photo: TakenPhoto): void } | undefined;
    ChangePassword: undefined;
    FriendGetFriendPage: undefined;
    FacebookSetting: undefined;
    PaymentDetails: undefined;
    DeleteAccountPage: undefined;
    DeleteAccountStepTwoPage: DeletionReason | undefined;
  }
}
