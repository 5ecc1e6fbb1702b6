import { StyleSheet } from 'react-native';
import { isRefusal } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { FormView, useForm, useFormState } from '@/features/dynamic-form';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { useSystemBack } from '@/ui/overlays/use-system-back';
import { Spacing } from '@/ui/tokens/design-tokens';
import { completeBody } from '../recovery/bodies';
import { CodeFoot } from '../recovery/CodeFoot';
import { CodeTarget } from '../recovery/CodeTarget';
import {
  CASE_FOUR_RESET_PASSWORD_BY_PHONE_NUMBER,
  CASE_FOUR_RESET_PASSWORD_DEEP_LINK,
  resetFormId,
  textsOf,
} from '../recovery/cases';
import { confirmStep } from '../recovery/confirm-step';
import { finishAllStepAction } from '../recovery/end-recovery';
import { showSubmitFailure } from '../recovery/failures';
import { GetCodeButton } from '../recovery/GetCodeButton';
import { type CodeOutcome, useCodeEntry } from '../recovery/use-code-entry';
import { bySms, useRecoveryCode } from '../recovery/use-recovery-code';

/** The forms of a password recovery and the form for the new password, in every market but Hong Kong. */
export default function ForgetPasswordStepFormPage({ route, navigation }: ScreenProps<'ForgetPasswordStepFormPage'>) {
  const { actionCase, token: resetToken, otherMarket } = route.params;
  const formId = actionCase === CASE_FOUR_RESET_PASSWORD_DEEP_LINK ? resetFormId : route.params.formId;
  const asksForCode = (step: number) => actionCase === CASE_FOUR_RESET_PASSWORD_BY_PHONE_NUMBER && step === 1;

  const form = useForm({
    formId,
    market: otherMarket,
    isDynamicFieldOptions: true,
    onChange: (_field, step) => asksForCode(step) && entry.send(),
  });
  const nowStep = useFormState(form, (state) => state.nowStep);
  const isReady = useFormState(form, (state) => state.status === 'ready');
  const code = useRecoveryCode(formId, (otp) => form.setOtp(otp));
  const entry = useCodeEntry(form, confirm);

  async function confirm(): Promise<CodeOutcome> {
    if (!confirmStep(form)) return 'refused';
    const known = { actionCase, step: form.nowStep, resetToken, otp: code.reply };
    const result = await form.submit({
      amendBody: (body, isWholeForm) => completeBody(body, isWholeForm, known),
      onRefusal(error) {
        showSubmitFailure(error);
        return true;
      },
    });
    if (result.status === 'refused') return isRefusal(result.error) ? 'refused' : 'unanswered';
    if (result.status === 'next' && result.reply.otpTokenResponse) code.adopt(result.reply.otpTokenResponse);
    if (result.status === 'done' && navigation.isFocused()) {
      finishAllStepAction(navigation, actionCase, result.reply.token, otherMarket);
    }
    return 'accepted';
  }

  const texts = textsOf(actionCase);
  const title = I18n.translate(texts.title);
  const stepBack = () => form.goToStep(nowStep - 1);
  const onBack = nowStep > 0 ? stepBack : undefined;
  useSystemBack(stepBack, nowStep > 0);

  if (asksForCode(nowStep)) {
    const { target = '', countryCode, maxSendCount = 0 } = code.reply ?? {};
    return (
      <Screen title={title} onBack={onBack} contentStyle={styles.codeStep}>
        <CodeTarget label={I18n.translate('forgetPassword_code_sent')} otp={code.reply} />
        <FormView form={form} shouldAutoFocus isSubmitError={entry.outcome === 'refused'} />
        <CodeFoot
          code={code}
          entry={entry}
          remark={I18n.translate('sign_up_label_otp_send_message_remark', { R1: maxSendCount })}
          onResend={() => code.request({ ...bySms, target, countryCode })}
        />
      </Screen>
    );
  }
  return (
    <Screen
      title={title}
      onBack={onBack}
      button={{ label: I18n.translate(texts.button), disabled: !isReady, onPress: confirm }}
    >
      <FormView form={form} onSubmit={confirm} getOtpBtn={<GetCodeButton form={form} code={code} />} />
    </Screen>
  );
}

const styles = StyleSheet.create({ codeStep: { paddingVertical: Spacing.large, gap: Spacing.smaller } });
