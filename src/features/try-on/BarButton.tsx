import { StyleSheet } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

/** An icon over its label; several share a bottom bar. */
export const BarButton = ({ icon, label, onPress }: { icon: ImageSource; label: string; onPress(): void }) => (
  <CustomTouchableOpacity aria-label={label} onPress={() => onPress()} style={styles.button}>
    <AppImage source={icon} tintColor={Palette.text} style={styles.icon} />
    <CustomText variant="caption" numberOfLines={2} style={styles.label}>
      {label}
    </CustomText>
  </CustomTouchableOpacity>
);

const styles = StyleSheet.create({
  button: { flex: 1, minHeight: Spacing.touch, alignItems: 'center', justifyContent: 'center', gap: 2 },
  icon: { width: 22, height: 22 },
  label: { textAlign: 'center' },
});
