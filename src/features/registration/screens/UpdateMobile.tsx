import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { FormView, FormViewOtpModal, submitWithCode, useForm, usePageStep } from '@/features/dynamic-form';
import { LoginRegisterFlow } from '@/features/login';
import { reloadProfile } from '@/flows/member-profile';
import type { ScreenProps } from '@/navigation/routes';
import { useBlockedBack } from '@/navigation/use-blocked-back';
import { Screen } from '@/ui/layout/Screen';
import { StepIntro } from '../steps/StepIntro';

/** Asks a member who has just signed in to confirm their mobile number. With or without it, the sign-in ends here. */
export default function UpdateMobile({ route, navigation }: ScreenProps<'UpdateMobile'>) {
  const form = useForm({ formId: BuConfigFlags.getMobileLoginOtpFormId() });
  const pageStep = usePageStep(form);
  // The sign-in below this page is of no use to a member.
  useBlockedBack(navigation);

  function finish(): void {
    form.goToStep(0);
    LoginRegisterFlow.finishLoginRegisterFlowHandle(route.params?.screenName, route.params);
  }

  async function send(): Promise<void> {
    const { status } = await submitWithCode(form);
    if (status !== 'done') return;
    // The number was changed even if the profile fails to load.
    await reloadProfile().catch(() => undefined);
    if (navigation.isFocused()) finish();
  }

  return (
    <Screen
      testID="UpdateMobile"
      title={I18n.translate('update_mobile_number_title')}
      back="close"
      onBack={finish}
      button={{ label: I18n.translate('forget_password_button_continue'), onPress: send }}
      overlay={<FormViewOtpModal form={form} otpAction="LOGIN_UPDATE_MOBILE" onSubmit={send} />}
    >
      <StepIntro
        heading={I18n.translate('sign_up_heading_mobile')}
        text={I18n.translate('update_mobile_number_subtitle')}
      />
      <FormView form={form} nowStep={pageStep} onSubmit={send} />
    </Screen>
  );
}
