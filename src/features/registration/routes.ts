import type { FailedOutcome } from '@/basics/outcome';
import type { FormDefinition, OtpTokenInfo } from '@/records/form';
import type { SignType } from './sign-type';

/** The data that the pages of a registration pass on. A form contains passwords: these are never stored or logged. */
export interface RegistrationRouteParams {
  signType?: SignType;
  /** The form with all that was entered so far. */
  formdata?: FormDefinition;
  formStep?: number;
  /** A friend's referral code. */
  inviteCode?: string;
  /**
   * The route to open afterwards. Without one the member returns to the page where the sign-in began, or to the home.
   */
  screenName?: string;
  /** Gets the form when the page closes, so that going back loses nothing. */
  onLeave?(form: FormDefinition): void;
}

type StepParams = RegistrationRouteParams & { formdata: FormDefinition };
type EntryParams = Pick<RegistrationRouteParams, 'inviteCode' | 'screenName'>;

export interface CodeParams extends StepParams {
  /** The reply for the code that was just sent. */
  requestData?: OtpTokenInfo;
  /** The code is the form's last step, and links a card to the member who is signed in. */
  isLinkCard?: boolean;
  communicationMethods?: string[];
}

export interface WelcomeParams extends Pick<RegistrationRouteParams, 'signType' | 'screenName'> {
  /** The name that the member signs in with. */
  email?: string;
  mobile?: string;
  /** The paid order of a member card that was not assigned to the member yet. */
  orderCode?: string;
}

interface SingaporeParams extends EntryParams, Pick<RegistrationRouteParams, 'signType'> {
  /** 0 opens the form that activates a card, any other the registration form. */
  formIndex?: number;
  /** Selects the card that the registration form offers. */
  isBuyCardSelected?: boolean;
}

/** The card from a store that a member is linking to their account. */
export interface LinkedCard {
  memberNumber: string;
  initialPassword: string;
}

export interface FirstSignInParams extends Pick<RegistrationRouteParams, 'formStep' | 'screenName' | 'onLeave'> {
  formData: FormDefinition;
  /** For the code's step: the code that was just sent. */
  otpTokenResponse?: OtpTokenInfo;
  /** For the steps after it: the code that was accepted. */
  otpToken?: string;
  otpTarget?: string;
}

declare module '@/navigation/routes' {
  interface Routes {
    InterestSelection: { isUserLongAbsence?: boolean } | undefined;
    LinkCard: StepParams & { postFormsFormId?: string };
    JoinNow: EntryParams | undefined;
    JoinNowPresent: EntryParams | undefined;
    VerifyMobile: (RegistrationRouteParams & { isHaveMemberCard?: boolean }) | undefined;
    join_now_register_with_card_sms_verification: CodeParams;
    SignUp: StepParams;
    join_now_register_with_card_register_member_card: StepParams;
    join_now_register_with_card_register_success: WelcomeParams | undefined;
    PurchasePage: WelcomeParams & {
      /** Nobody knows yet whether this order is paid. */
      unconfirmedOrderNumber?: string;
      /** What became of assigning the card of `orderCode`. */
      transfer?: FailedOutcome;
    };
    RegisterFB: { accessToken: string; fbUserId: string; screenName?: string; rememberMe: boolean };
    SignUp_HK: (EntryParams & { pdp_productCode?: string; pdp_variantCode?: string }) | undefined;
    SignUpLanding_SG: EntryParams | undefined;
    SignUpMobile_SG: SingaporeParams | undefined;
    LinkCardSignUp: StepParams & { formStep: number } & LinkedCard;
    FirstSignInFormPage: FirstSignInParams;
    /** The parameters of the sign-in that it ends. */
    UpdateMobile: Routes['Login'];
    // No screen uses these yet.
    SignUpTNC_HK: { url: string };
  }
}
