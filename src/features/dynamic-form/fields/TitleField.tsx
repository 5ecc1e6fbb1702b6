import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { FieldWidgetProps } from './widget';

export const TitleField = ({ field: { label, description, color } }: FieldWidgetProps) => (
  <View style={styles.block}>
    <CustomText variant="heading" role="heading" aria-level={2} style={color ? { color } : undefined}>
      {label}
    </CustomText>
    {Boolean(description) && (
      <CustomText variant="caption" color="textMuted">
        {description}
      </CustomText>
    )}
  </View>
);

const styles = StyleSheet.create({
  block: { paddingTop: Spacing.base, paddingBottom: Spacing.smaller, gap: Spacing.smallest },
});
