import { StyleSheet, View } from 'react-native';
import { FieldMessage } from '@/ui/inputs/FieldMessage';
import { hasLabelledCode, VerificationCodeInput } from '@/ui/one-time-code/VerificationCodeInput';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { type FieldWidgetProps, useFieldExtras } from './widget';

/** A one-time code, after the letters with which its message begins. */
export function CodeField({ value, error, onChange, onSubmitEditing, ref }: FieldWidgetProps) {
  const { otpPrefix, isSubmitError, shouldAutoFocus, getOtpBtn, formId } = useFieldExtras();
  return (
    <View>
      <View style={styles.row}>
        {Boolean(otpPrefix) && <CustomText variant="heading">{`${otpPrefix}-`}</CustomText>}
        <View style={styles.code}>
          <VerificationCodeInput
            {...{ ref, value, error, shouldAutoFocus, getOtpBtn, formId, onSubmitEditing }}
            isError={Boolean(error || isSubmitError)}
            smallSizeForPrefix={Boolean(otpPrefix)}
            onCodeChange={onChange}
          />
        </View>
      </View>
      {!hasLabelledCode(formId) && <FieldMessage error={error} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: Spacing.smaller, flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  code: { flex: 1 },
});
