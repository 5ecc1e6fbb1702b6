import { StyleSheet } from 'react-native';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';

/** The panels of keywords under an empty search bar. */
export const panelStyles = StyleSheet.create({
  panel: { padding: Spacing.base, gap: Spacing.small, backgroundColor: Colors.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  title: { flex: 1, fontFamily: Typography.fontFamily.medium, fontSize: Typography.zeplin.font16 },
  icon: { width: Theme.zeplinSize(20), height: Theme.zeplinSize(20) },
});
