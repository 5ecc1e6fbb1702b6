import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    InterestSelection: { isUserLongAbsence?: boolean } | undefined;
    LinkCard: { signType?: number; formdata?: unknown; postFormsFormId?: string; formStep?: number } | undefined;
    JoinNow: ParamsToCome;
    JoinNowPresent: ParamsToCome;
    VerifyMobile: ParamsToCome;
    join_now_register_with_card_sms_verification: ParamsToCome;
    SignUp: ParamsToCome;
    join_now_register_with_card_register_member_card: ParamsToCome;
    join_now_register_with_card_register_success: ParamsToCome;
    PurchasePage: ParamsToCome;
    RegisterFB: ParamsToCome;
    SignUp_HK: ParamsToCome;
    SignUpTNC_HK: ParamsToCome;
    SignUpLanding_SG: ParamsToCome;
    SignUpMobile_SG: ParamsToCome;
    LinkCardSignUp: ParamsToCome;
    FirstSignInFormPage: ParamsToCome;
    UpdateMobile: ParamsToCome;
  }
}
