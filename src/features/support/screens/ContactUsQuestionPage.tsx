import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { FormView, useForm, useFormState } from '@/features/dynamic-form';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { Screen } from '@/ui/layout/Screen';
import { useSystemBack } from '@/ui/overlays/use-system-back';
import { useLoad } from '@/ui/states/page-load';

type Props = ScreenProps<'my_account_contactus_askusaquestion'>;

/** The stored profile holds the e-mail address encrypted. */
async function loadPrefill(): Promise<object> {
  const profile = MemberSession.getUserProfile();
  if (!profile) return {};
  const email = await MemberSession.getUserEmail().catch(() => undefined);
  return { ...profile, defaultAddress: { ...profile.defaultAddress, email } };
}

function Question({ route, navigation, defaultValues }: Props & { defaultValues: object }) {
  const form = useForm({ formId: route.params?.formId ?? '', isDynamicFieldOptions: true, defaultValues });
  const isReady = useFormState(form, (state) => state.status === 'ready');
  const nowStep = useFormState(form, (state) => state.nowStep);
  const stepBack = () => form.goToStep(nowStep - 1);
  useSystemBack(stepBack, nowStep > 0);

  async function send(): Promise<void> {
    if ((await form.submit()).status !== 'done') return;
    if (navigation.isFocused()) NavigationService.goBack();
    Dialogs.showLocalWithTitle('form_enquiry_success_title', 'form_enquiry_success_message');
  }

  return (
    <Screen
      title={I18n.translate('contactUs_question_title')}
      onBack={nowStep > 0 ? stepBack : undefined}
      button={{ label: I18n.translate('leaveMessage_button_send'), onPress: send, disabled: !isReady }}
    >
      <FormView form={form} onSubmit={send} />
    </Screen>
  );
}

/** A question to the chain, on a form that the backend defines. */
export default function ContactUsQuestionPage(props: Props) {
  const prefill = useLoad(loadPrefill);
  if (!prefill.data) return <Screen title={I18n.translate('contactUs_question_title')} load={prefill} />;
  return <Question {...props} defaultValues={prefill.data} />;
}
