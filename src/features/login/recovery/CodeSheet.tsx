import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { type FormModel, FormView, useForm } from '@/features/dynamic-form';
import type { FormDefinition, OtpTokenInfo } from '@/records/form';
import { FieldMessage } from '@/ui/inputs/FieldMessage';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { Spacing } from '@/ui/tokens/design-tokens';
import { CodeFoot } from './CodeFoot';
import { CodeTarget } from './CodeTarget';
import { type CodeOutcome, useCodeEntry } from './use-code-entry';
import { useCodeRequests } from './use-recovery-code';

/** A code that was sent, and the form that it is typed into. */
export interface SentCode {
  otpForm: FormDefinition;
  otp: OtpTokenInfo;
}

interface Props extends SentCode {
  /** It cannot be closed until a new code can be requested. */
  staysWhileWaiting?: boolean;
  resend(): Promise<OtpTokenInfo>;
  verify(otpForm: FormModel): Promise<CodeOutcome>;
  onClose(): void;
}

/** Hong Kong's sheet for a one-time code. It is open as long as it is rendered. */
export function CodeSheet({ otpForm, otp, staysWhileWaiting, resend, verify, onClose }: Props) {
  const [isChecking, setChecking] = useState(false);
  const form = useForm({
    formData: otpForm,
    onFormInitSuccess() {
      form.setOtp(otp);
      code.adopt(otp);
    },
    onChange: () => entry.send(),
  });
  const code = useCodeRequests(resend, (next) => {
    form.setOtp(next);
    entry.clearOutcome();
  });
  const entry = useCodeEntry(form, () => {
    setChecking(true);
    return verify(form).finally(() => setChecking(false));
  });

  const stays = staysWhileWaiting && code.secondsLeft > 0;
  const isWrong = entry.outcome === 'refused';
  return (
    <ModalSheet
      isOpen
      isPadded={false}
      title={I18n.translate('sign_up_label_hk_otp_vaild_message_remark')}
      isPinned={stays}
      hidesCross={stays}
      onClose={() => stays || onClose()}
    >
      <CodeTarget otp={otp} />
      <View style={styles.message}>
        <FieldMessage
          error={isWrong ? I18n.translate('pointrove_otp_error_msg') : undefined}
          hint={isChecking ? I18n.translate('forgetPassword_checking_code') : undefined}
        />
      </View>
      <FormView form={form} shouldAutoFocus isSubmitError={isWrong} />
      <CodeFoot
        code={code}
        entry={entry}
        remark={I18n.translate('sign_up_button_hk_resend_otpcode')}
        onResend={() => code.request()}
      />
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', paddingHorizontal: Spacing.base },
});
