import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { CustomText } from '../text/CustomText';
import { Colors, Spacing, Typography } from '../tokens/design-tokens';

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <CustomText role="heading" style={styles.heading}>
        {title}
      </CustomText>
      {children}
    </View>
  );
}

export function Chip({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <CustomTouchableOpacity onPress={onPress} style={styles.chip}>
      <CustomText style={styles.chipText}>{label}</CustomText>
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  section: {
    padding: Spacing.base,
    gap: Spacing.small,
    borderRadius: Spacing.rounded.base,
    backgroundColor: Colors.white,
  },
  heading: { fontFamily: Typography.fontFamily.medium, fontSize: Typography.zeplin.font18 },
  chip: {
    minHeight: 44,
    paddingHorizontal: Spacing.base,
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: Colors.aqua,
  },
  chipText: { fontFamily: Typography.fontFamily.medium, fontSize: Typography.zeplin.font14 },
});
