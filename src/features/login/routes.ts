import type { ParamsToCome } from '@/navigation/routes';
/** What the shopper was about to do when they were sent to the sign-in. */
export interface SignInParams {
  /** The screen that a link names for afterwards. */
  screenName?: string;
  /** The product that they asked to hear of. */
  pdp_productCode?: string;
  pdp_variantCode?: string;
  /** They were redeeming the coupon of `payload`. */
  isConfirmRedeem?: boolean;
  payload?: object;
}

declare module '@/navigation/routes' {
  interface Routes {
    Login: SignInParams | undefined;
    Registers: SignInParams | undefined;
    join_now_register_link_facebook: ParamsToCome;
    Login_HK: ParamsToCome;
    ForgetPasswordPage: ParamsToCome;
    ResetPasswordMethod: ParamsToCome;
    ForgetPasswordStepFormPage: ParamsToCome;
    ForgetPasswordStepFormPageHK: ParamsToCome;
  }
}
