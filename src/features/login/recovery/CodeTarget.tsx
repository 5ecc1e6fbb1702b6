import { StyleSheet } from 'react-native';
import type { OtpTokenInfo } from '@/records/form';
import { codeTarget } from '@/ui/one-time-code/code-target';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

/** Where a one-time code went. It is masked in session recordings. */
export const CodeTarget = ({ label, otp }: { label?: string; otp?: OtpTokenInfo }) => (
  <>
    {!!label && (
      <CustomText variant="body" color="textSecondary" style={styles.line}>
        {label}
      </CustomText>
    )}
    <CustomText variant="title" shouldUxcamBlur style={styles.line}>
      {codeTarget(otp)}
    </CustomText>
  </>
);

const styles = StyleSheet.create({ line: { paddingHorizontal: Spacing.base, textAlign: 'center' } });
