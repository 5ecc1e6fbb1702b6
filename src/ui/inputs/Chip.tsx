import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { TestIds } from '../test-ids';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing } from '../tokens/design-tokens';

interface Props {
  label: string;
  /** Without it the chip only shows a word. */
  onPress?: () => void;
  /** For a chip that can be selected. */
  isSelected?: boolean;
  /** A selectable chip is a checkbox, or a radio button if only one can be selected; every other chip is a button. */
  role?: 'radio' | 'checkbox' | 'button' | 'link';
  /** Shows a close icon: a press removes what the chip names. */
  isRemovable?: boolean;
  /** Placed before the label: an icon, a colour. */
  leading?: ReactNode;
  /** Shown instead of the label, which still names the chip: a text with marked parts. */
  children?: ReactNode;
  disabled?: boolean;
  'aria-label'?: string;
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

const HEIGHT = 36;
const reach = (Spacing.touch - HEIGHT) / 2;

/** A short text to press: a filter, a keyword, one of a few short choices. */
export function Chip({ label, onPress, isSelected, isRemovable, leading, disabled, testId, style, ...others }: Props) {
  const role = others.role ?? (isSelected === undefined || isRemovable ? 'button' : 'checkbox');
  const color = isSelected ? 'accent' : 'text';
  return (
    <CustomTouchableOpacity
      {...(testId && TestIds.testID(testId))}
      role={onPress ? role : 'none'}
      aria-label={onPress && (others['aria-label'] ?? label)}
      aria-checked={onPress && (role === 'radio' || role === 'checkbox') ? !!isSelected : undefined}
      disabled={disabled || !onPress}
      hitSlop={{ top: reach, bottom: reach }}
      onPress={() => onPress?.()}
      style={[styles.chip, isSelected && styles.selected, disabled && styles.disabled, style]}
    >
      {leading}
      <CustomText variant="caption" color={color} numberOfLines={1} style={styles.label}>
        {others.children ?? label}
      </CustomText>
      {isRemovable && <AppImage source={Images.icon_close()} tintColor={Palette[color]} style={styles.cross} />}
    </CustomTouchableOpacity>
  );
}

/** Chips in lines that wrap. */
export const ChipGroup = ({ style, ...others }: ViewProps) => <View {...others} style={[styles.group, style]} />;

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smaller },
  chip: {
    maxWidth: '100%',
    minWidth: Spacing.touch,
    height: HEIGHT,
    paddingHorizontal: Spacing.small,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderColor: Palette.border,
    borderRadius: HEIGHT / 2,
    backgroundColor: Palette.surface,
  },
  selected: { borderColor: Palette.accent, backgroundColor: Palette.accentTint },
  disabled: { opacity: 0.45 },
  label: { flexShrink: 1 },
  cross: { width: 12, height: 12 },
});
