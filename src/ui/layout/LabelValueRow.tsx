import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  label: string;
  /** Without a value the row is not rendered. */
  value?: string;
  isStrong?: boolean;
  /** Masks the value in session recordings. */
  isPrivate?: boolean;
  testID?: string;
}

export function LabelValueRow({ label, value, isStrong, isPrivate, testID }: Props) {
  if (!value) return null;
  return (
    <View style={styles.row}>
      <CustomText variant="body" color="textSecondary" style={styles.label}>
        {label}
      </CustomText>
      <CustomText
        variant={isStrong ? 'bodyStrong' : 'body'}
        shouldUxcamBlur={isPrivate}
        selectable
        testID={testID}
        style={styles.value}
      >
        {value}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.base },
  label: { maxWidth: '45%' },
  value: { flex: 1, textAlign: 'right' },
});
