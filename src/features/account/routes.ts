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
  /** The page is left for the Account tab. */
  isFromThankYouPage?: boolean;
  /** Takes the place of the profile's number, and is confirmed and saved at once. */
  newMobile?: MobileNumber;
}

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
