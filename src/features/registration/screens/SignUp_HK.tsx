import { useEffect, useRef, useState } from 'react';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { FormViewConstants as C, type FormModel, useForm } from '@/features/dynamic-form';
import { useLoyaltyLogin } from '@/features/login';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { HaveAccountRow } from '../hong-kong/HaveAccountRow';
import { LoyaltyFormPage } from '../hong-kong/LoyaltyFormPage';
import { credentialsOf, speakPreferredLanguage } from '../hong-kong/new-account';
import { useSubmitAndSignIn } from '../hong-kong/use-submit-and-sign-in';
import { loyaltyBodies, useVerification } from '../hong-kong/use-verification';
import type { WelcomeParams } from '../routes';
import { WELCOME_PAGE } from '../steps/pages';

/** Hong Kong's registration, on the form of its loyalty programme. Shoppers with an account there sign in instead. */
export default function SignUp_HK({ route }: ScreenProps<'SignUp_HK'>) {
  const { inviteCode, pdp_productCode, pdp_variantCode } = route.params ?? {};
  const [switchLabelCode, setSwitchLabelCode] = useState<string>();
  const [hasAccount, setHasAccount] = useState(false);
  const login = useLoyaltyLogin({ screenName: 'Home', rememberMe: true, pdp_productCode, pdp_variantCode });
  const form: FormModel = useForm({
    formId: BuConfigFlags.getPointroveRegFormId(),
    onFormInitSuccess: prepare,
    onChange: () => verification.followChange(),
  });
  const verification = useVerification(form, { action: 'REGISTRATION', accountCheck: {} });
  useEffect(() => void UxcamEvents.signupEvent(UxcamEvents.LOGIN_METHOD.POINTROVE), []);

  function prepare(): void {
    verification.offerCode();
    if (inviteCode) {
      form.changeField(C.FORM_VIEW_DTOFIELDS_INVITATIONCODES, { defaultValue: inviteCode, inputValue: inviteCode });
    }
    const offer = form.field(C.FORM_VIEW_NAME_BUTTON_POINTROVE_APP_EXIST);
    if (offer?.type !== C.FORM_VIEW_TYPE_RADIO) return;
    // The page renders this field itself, above both forms.
    form.changeField(C.FORM_VIEW_NAME_BUTTON_POINTROVE_APP_EXIST, { type: C.FORM_VIEW_TYPE_HIDDEN });
    setSwitchLabelCode(offer.placeholder ?? '');
  }

  /** Of the form that was sent: the shopper may have changed them since. */
  const names = useRef<Pick<WelcomeParams, 'email' | 'mobile'>>({});
  const register = useSubmitAndSignIn(form, {
    ...loyaltyBodies(form, verification),
    credentialsOf(body) {
      const { countryCode, email, mobileNumber: mobile } = verification.contact();
      names.current = { email, mobile };
      return credentialsOf(body, countryCode);
    },
    onAccepted: () => UxcamEvents.registrationCompleteEvent(UxcamEvents.LOGIN_METHOD.POINTROVE),
    onRefused: verification.offerCode,
    async onSignedIn() {
      await speakPreferredLanguage(form.value(C.FORM_VIEW_NAME_ISO_CODE));
      NavigationService.replace(WELCOME_PAGE, names.current);
    },
  });

  return (
    <LoyaltyFormPage
      testID="SignUp_HK"
      titleKey="sign_up_with_member_card_title"
      buttonKey="sign_up_button_next"
      {...(hasAccount ? { form: login.form, onSubmit: login.signIn } : { form, verification, onSubmit: register })}
    >
      {switchLabelCode !== undefined && (
        <HaveAccountRow labelCode={switchLabelCode} isChecked={hasAccount} onChange={setHasAccount} />
      )}
    </LoyaltyFormPage>
  );
}
