import type { RecoveryCase } from './recovery/cases';

/** What the shopper wanted to do when they were sent to the sign-in. */
export interface SignInParams {
  /** The route to open afterwards. Without one the member returns to the previous page. */
  screenName?: string;
  /** The product that they wanted to be notified about. */
  pdp_productCode?: string;
  pdp_variantCode?: string;
  /** They were redeeming the coupon of `payload`. */
  isConfirmRedeem?: boolean;
  payload?: object;
  isSkinAnalyzer?: boolean;
  /** A friend's referral code, for the registration. */
  inviteCode?: string;
  // No screen uses these yet.
  /** `screenName` is opened with `payload` as its parameters. */
  hasPayload?: boolean;
  /** The partner brand's club, which opens afterwards. */
  shiseidoInfo?: { ref?: string; title?: string };
}

interface RecoveryParams {
  actionCase: RecoveryCase;
  formId: string;
  /** The market of the account, if it is not the chosen one. */
  otherMarket?: string;
}

declare module '@/navigation/routes' {
  interface Routes {
    Login: SignInParams | undefined;
    Registers: SignInParams | undefined;
    /** `email` may be empty. */
    join_now_register_link_facebook: SignInParams & {
      accessToken: string;
      fbUserId: string;
      email: string;
      rememberMe: boolean;
    };
    Login_HK: SignInParams | undefined;
    ForgetPasswordPage: undefined;
    /** `token` authorises the new password. */
    ForgetPasswordStepFormPage: RecoveryParams & { token?: string };
    /** `fillInData` proves the identity for the new password. */
    ForgetPasswordStepFormPageHK: RecoveryParams & { fillInData?: Record<string, unknown> };
    // No screen uses these yet.
    /** 1 by e-mail, 2 by member information, 4 by mobile number. */
    ResetPasswordMethod: { forgetType: number };
  }
}
