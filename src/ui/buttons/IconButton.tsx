import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppImage } from '../media/AppImage';
import type { ImageSource } from '../media/image-source';
import { TestIds } from '../test-ids';
import { Palette, Spacing, Theme } from '../tokens/design-tokens';
import { CustomTouchableOpacity } from './CustomTouchableOpacity';

export interface IconButtonProps {
  icon: ImageSource;
  /** Its name, for screen readers. */
  label: string;
  onPress: () => void;
  tintColor?: string;
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

/** A button that shows only an icon. */
export const IconButton = ({ icon, label, onPress, tintColor = Palette.text, testId, style }: IconButtonProps) => (
  <CustomTouchableOpacity
    {...(testId && TestIds.testID(testId))}
    aria-label={label}
    onPress={() => onPress()}
    style={[styles.area, style]}
  >
    <AppImage source={icon} tintColor={tintColor} style={styles.icon} />
  </CustomTouchableOpacity>
);

const styles = StyleSheet.create({
  area: { width: Spacing.touch, height: Spacing.touch, alignItems: 'center', justifyContent: 'center' },
  icon: { width: Theme.zeplinSize(22), height: Theme.zeplinSize(22) },
});
