import type { ParamsToCome } from '@/navigation/routes';
import type { FormDefinition, OtpTokenInfo } from '@/records/form';
import type { SignType } from './sign-type';

/** What the pages of a registration hand on. A form holds passwords: these are never stored or logged. */
export interface RegistrationRouteParams {
  signType?: SignType;
  /** The form with all that was entered so far. */
  formdata?: FormDefinition;
  formStep?: number;
  /** A friend's referral code. */
  inviteCode?: string;
  /** The route for afterwards. Without one the member returns to where the sign-in began, or to the home. */
  screenName?: string;
  /** Hears the form when the page closes, so that going back loses nothing. */
  onLeave?(form: FormDefinition): void;
}

type StepParams = RegistrationRouteParams & { formdata: FormDefinition };
type EntryParams = Pick<RegistrationRouteParams, 'inviteCode' | 'screenName'>;

export interface CodeParams extends StepParams {
  /** Of the code that was just sent. */
  requestData?: OtpTokenInfo;
  /** The code is the form's last step, and links a card to the member who is signed in. */
  isLinkCard?: boolean;
  communicationMethods?: string[];
}

export interface WelcomeParams extends Pick<RegistrationRouteParams, 'signType' | 'screenName'> {
  /** The name that the member signs in with. */
  email?: string;
  mobile?: string;
  /** The paid order of a member card that is not yet the member's. */
  orderCode?: string;
}

declare module '@/navigation/routes' {
  interface Routes {
    InterestSelection: { isUserLongAbsence?: boolean } | undefined;
    LinkCard: { signType?: number; formdata?: unknown; postFormsFormId?: string; formStep?: number } | undefined;
    JoinNow: EntryParams | undefined;
    JoinNowPresent: EntryParams | undefined;
    VerifyMobile: (RegistrationRouteParams & { isHaveMemberCard?: boolean }) | undefined;
    join_now_register_with_card_sms_verification: CodeParams;
    SignUp: StepParams;
    join_now_register_with_card_register_member_card: StepParams;
    join_now_register_with_card_register_success: WelcomeParams | undefined;
    PurchasePage: WelcomeParams;
    RegisterFB: { accessToken: string; fbUserId: string; screenName?: string };
    SignUp_HK: ParamsToCome;
    SignUpTNC_HK: ParamsToCome;
    SignUpLanding_SG: ParamsToCome;
    SignUpMobile_SG: ParamsToCome;
    LinkCardSignUp: ParamsToCome;
    FirstSignInFormPage: ParamsToCome;
    UpdateMobile: ParamsToCome;
  }
}
