import { StyleSheet } from 'react-native';
import { isRefusal } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { FormViewConstants as C, type FormModel, FormView, FormViewHelpers } from '@/features/dynamic-form';
import { CodeFoot, type CodeOutcome, requestCode, useCodeEntry } from '@/features/login';
import type { OtpTokenInfo } from '@/records/form';
import { underOverlay } from '@/store/under-overlay';
import { Screen } from '@/ui/layout/Screen';
import { codeTarget } from '@/ui/one-time-code/code-target';
import { useOneTimeCode } from '@/ui/one-time-code/use-one-time-code';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { CodeParams } from '../routes';
import { StepIntro } from './StepIntro';
import { useCodeFromSms } from './use-code-from-sms';
import { type Step, useStep } from './use-step';

interface Props {
  title: string;
  params: CodeParams & { formStep: number };
  defaultValues?: object;
  /** The purpose for requesting a further code, instead of the form's. */
  resendAs?: { otpAction: string; otpType: string };
  /**
   * Submits the step with its complete code, and opens the next page. `sent` is the reply for the latest code. Rejects
   * when that fails.
   */
  onCode(step: Step, sent: OtpTokenInfo): Promise<unknown>;
  onResendFailure(failure: unknown): void;
}

/** What the later steps hold of a card, found or typed, belongs to the number that the form's last code was sent to. */
function emptyCardAfter(form: FormModel, codeStep: number): void {
  const card = { [C.FORM_VIEW_NAME_MEMBERCARDNUM]: '', [C.FORM_VIEW_NAME_MEMBERCARD_PASSWORD]: '' };
  form.definition?.steps?.forEach((_, step) => {
    if (step > codeStep) form.setValues(card, step);
  });
}

/** The step of a form for a one-time code, which is verified as soon as it is complete. */
export function CodePage({ title, params, defaultValues, resendAs, onCode, onResendFailure }: Props) {
  const { formdata, requestData = {} } = params;
  const step = useStep(params, {
    defaultValues,
    onReady(form) {
      const before = form.value(C.FORM_VIEW_NAME_TARGET);
      if (before && before !== target) emptyCardAfter(form, params.formStep);
      form.setOtp(requestData);
      code.adopt(requestData);
    },
    onChange: () => entry.send(),
  });
  const { form } = step;
  const { target = '', countryCode } = requestData;
  const { otpAction: action = '', otpType: type = 'SMS' } = resendAs ?? FormViewHelpers.getOtpRequestInfo(formdata);

  const code = useOneTimeCode<OtpTokenInfo>(
    () => requestCode(formdata.id ?? '', { action, type, target, countryCode }),
    { onSent: (otp) => form.setOtp(otp), onFailure: onResendFailure },
  );
  const entry = useCodeEntry(form, verify);
  useCodeFromSms(code.reply, (passphrase) => {
    form.setValues({ [C.FORM_VIEW_NAME_PASSPHRASE]: passphrase });
    entry.send();
  });

  async function verify(): Promise<CodeOutcome> {
    try {
      await underOverlay(() => onCode(step, code.reply ?? requestData));
      // A shopper who returns to this page finds empty boxes.
      form.setValues({ [C.FORM_VIEW_NAME_PASSPHRASE]: '' });
      return 'accepted';
    } catch (failure) {
      step.showRefusal(failure);
      return isRefusal(failure) ? 'refused' : 'unanswered';
    }
  }

  const limit = code.reply?.maxSendCount ?? 0;
  return (
    <Screen testID="VerifyOtp" title={title} contentStyle={styles.page}>
      <StepIntro
        heading={I18n.translate('sign_up_heading_code')}
        text={I18n.translate('sign_up_label_otp_message', { R1: codeTarget(requestData) })}
      />
      <CustomText variant="caption" color="textMuted" style={styles.remark}>
        {I18n.translate('sign_up_label_otp_vaild_message_remark')}
      </CustomText>
      <FormView testID={TestIds.formOtp} form={form} shouldAutoFocus isSubmitError={entry.outcome === 'refused'} />
      <CodeFoot
        code={code}
        entry={entry}
        remark={I18n.translate('sign_up_label_otp_send_message_remark', { R1: limit })}
        onResend={code.request}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: Spacing.smaller, paddingBottom: Spacing.large },
  remark: { paddingHorizontal: Spacing.base },
});
