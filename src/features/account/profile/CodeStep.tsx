import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { FormView } from '@/features/dynamic-form';
import { CodeFoot } from '@/features/login';
import { codeTarget } from '@/ui/one-time-code/code-target';
import { useSystemBack } from '@/ui/overlays/use-system-back';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { ProfileForm } from './use-profile-form';

/** Asks for the one-time code that confirms a change of the profile. */
export function CodeStep({ form, code, entry, stepBack }: ProfileForm) {
  useSystemBack(stepBack);
  return (
    <>
      <View style={styles.intro}>
        <CustomText role="heading" variant="headline">
          {I18n.translate('sign_up_heading_code')}
        </CustomText>
        <CustomText variant="body" color="textSecondary" shouldUxcamBlur>
          {I18n.translate('sign_up_label_otp_message', { R1: codeTarget(code.reply) })}
        </CustomText>
        <CustomText variant="caption" color="textMuted">
          {I18n.translate('sign_up_label_otp_vaild_message_remark')}
        </CustomText>
      </View>
      <FormView form={form} shouldAutoFocus isSubmitError={entry.outcome === 'refused'} />
      <CodeFoot
        code={code}
        entry={entry}
        remark={I18n.translate('sign_up_label_otp_send_message_remark', { R1: code.reply?.maxSendCount ?? 0 })}
        onResend={code.request}
      />
    </>
  );
}

const styles = StyleSheet.create({
  intro: { gap: Spacing.smaller, paddingHorizontal: Spacing.base, paddingTop: Spacing.large },
});
