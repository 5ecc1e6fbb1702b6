import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { OtpTokenInfo } from '@/records/form';
import { ResendCode } from '@/ui/one-time-code/ResendCode';
import { SMSCountDownButton } from '@/ui/one-time-code/SMSCountDownButton';
import { spanOf } from '@/ui/one-time-code/use-one-time-code';
import { CODE_LENGTH } from '@/ui/one-time-code/VerificationCodeInput';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { FormView } from '../FormView';
import type { FormModel } from '../model/form-model';
import { useFormState } from '../model/use-form';
import { isCodeField, isCodeStep } from '../rules/code-step';
import { fieldsOf, fieldValue } from '../rules/fields';
import { type CodeOptions, useCodeSending } from './use-code-sending';

interface Props extends CodeOptions {
  form: FormModel;
  /** The code is complete. Usually submits the page with `form.submit()`. */
  onSubmit(): unknown;
  /** For a page that validates the code itself: the last one was refused. */
  otpFormErr?: unknown;
  /** The sheet was closed without a code; the form is back at the previous step. */
  onCloseBtnSelect?(): void;
}

/** The step that a page shows of its form: while the code sheet is open, the previous one. */
export const usePageStep = (form: FormModel): number =>
  useFormState(form, ({ definition, nowStep }) => (isCodeStep(definition, nowStep) ? nowStep - 1 : nowStep));

/** The sheet for a one-time code. It is open while its form is at a step that asks for nothing else. */
export function FormViewOtpModal(props: Props) {
  const step = useFormState(props.form, ({ definition, nowStep }) => (isCodeStep(definition, nowStep) ? nowStep : -1));
  return step < 0 ? null : <CodeSheet key={step} {...props} step={step} />;
}

function CodeSheet({ form, step, onSubmit, otpFormErr, onCloseBtnSelect, ...options }: Props & { step: number }) {
  const otp = useFormState(form, (state) => state.otp);
  const code = useFormState(form, (state) => fieldValue(fieldsOf(state.definition, step).find(isCodeField)));
  const [waitedFor, setWaitedFor] = useState<OtpTokenInfo>();
  const isWaiting = otp !== undefined && otp !== waitedFor;
  const [isChecking, setChecking] = useState(false);
  const isUnderWay = useRef(false);

  const close = () => {
    if (isUnderWay.current) return;
    form.goToStep(step - 1);
    onCloseBtnSelect?.();
  };
  const { send, isSending } = useCodeSending(form, step, options, close);

  const confirm = async () => {
    if (isUnderWay.current || !otp) return;
    isUnderWay.current = true;
    setChecking(true);
    try {
      await onSubmit();
    } finally {
      isUnderWay.current = false;
      setChecking(false);
    }
  };
  // Only a code that is completed here is submitted automatically, not one that the step still contained when it was
  // opened.
  const seen = useRef(code);
  const confirmComplete = useEffectEvent(confirm);
  useEffect(() => {
    if (code !== seen.current && code.length === CODE_LENGTH) void confirmComplete();
    seen.current = code;
  }, [code]);

  return (
    <ModalSheet
      isOpen
      isPinned={isWaiting}
      isPadded={false}
      title={I18n.translate('sign_up_label_hk_otp_vaild_message_remark')}
      onClose={close}
      button={{ label: I18n.translate('common_confirm'), onPress: confirm, isBusy: isChecking }}
    >
      <CustomText variant="title" shouldUxcamBlur style={styles.text}>
        {otp?.target || ' '}
      </CustomText>
      {Boolean(otpFormErr) && (
        <CustomText role="alert" variant="caption" color="error" style={styles.text}>
          {I18n.translate('pointrove_otp_error_msg')}
        </CustomText>
      )}
      <FormView
        form={form}
        nowStep={step}
        testID="formOtp"
        shouldAutoFocus
        isSubmitError={Boolean(otpFormErr)}
        onSubmit={confirm}
      />
      <View style={styles.resend}>
        {isWaiting ? (
          <SMSCountDownButton smsTimespan={spanOf(otp)} endSMSCountDown={() => setWaitedFor(otp)} />
        ) : (
          <ResendCode canResend={!isSending} secondsLeft={0} onResend={send} />
        )}
        <CustomText variant="caption" color="textMuted" style={styles.text}>
          {I18n.translate('sign_up_button_hk_resend_otpcode')}
        </CustomText>
      </View>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: Spacing.base, textAlign: 'center' },
  resend: { gap: Spacing.small },
});
