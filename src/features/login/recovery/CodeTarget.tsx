import { StyleSheet } from 'react-native';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

/** Where a one-time code went. It is masked in session recordings. */
export const CodeTarget = ({ label, target }: { label?: string; target?: string }) => (
  <>
    {!!label && (
      <CustomText variant="body" color="textSecondary" style={styles.line}>
        {label}
      </CustomText>
    )}
    <CustomText variant="title" shouldUxcamBlur style={styles.line}>
      {target}
    </CustomText>
  </>
);

const styles = StyleSheet.create({ line: { paddingHorizontal: Spacing.base, textAlign: 'center' } });
