import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { FieldWidgetProps } from './widget';

/** Read-only information in a form. A label alone is a notice, and takes the whole width. */
export function TwoColumnTextGroup({ field: { label, description, color }, value }: FieldWidgetProps) {
  if (!label && !value) return null;
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <CustomText variant="body" color="textSecondary" style={[styles.label, Boolean(color) && { color }]}>
          {label}
        </CustomText>
        {value !== '' && (
          <CustomText variant="body" style={styles.value}>
            {value}
          </CustomText>
        )}
      </View>
      {Boolean(description) && (
        <CustomText variant="caption" color="textMuted">
          {description}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: Spacing.small, gap: Spacing.smallest },
  row: { flexDirection: 'row', gap: Spacing.smaller },
  label: { flex: 1 },
  value: { width: '60%', textAlign: 'right' },
});
