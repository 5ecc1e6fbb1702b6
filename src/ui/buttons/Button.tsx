import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppImage } from '../media/AppImage';
import type { ImageSource } from '../media/image-source';
import { TestIds } from '../test-ids';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing } from '../tokens/design-tokens';
import { CustomTouchableOpacity } from './CustomTouchableOpacity';

export interface ButtonProps {
  label: string;
  onPress?: () => void;
  /** Filled, outlined, or text only. */
  kind?: 'primary' | 'secondary' | 'plain';
  /** Fits into a row or a card. */
  isSmall?: boolean;
  /** The main action in a foot that holds more than a `DockedButton`: a total, a stepper. */
  isLarge?: boolean;
  icon?: ImageSource;
  disabled?: boolean;
  /** Its action is in progress: it shows that and ignores further presses. */
  isBusy?: boolean;
  /** Where the label alone does not say what it acts on. */
  'aria-label'?: string;
  testId?: string;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** The colour of label and icon, when `style` has changed the background. */
  inkColor?: string;
}

const labelColors = { primary: 'textOnDark', secondary: 'text', plain: 'accent' } as const;
const SMALL_HEIGHT = 32;
export const LARGE_HEIGHT = 48;
const smallReach = (Spacing.touch - SMALL_HEIGHT) / 2;

/** A button within the content, as wide as its container. A page's main action is a `DockedButton`. */
export function Button(props: ButtonProps) {
  const { label, kind = 'primary', isSmall, isLarge, icon, disabled = false, isBusy = false, testId } = props;
  const color = disabled ? 'textMuted' : labelColors[kind];
  const ink = (!disabled && props.inkColor) || Palette[color];
  return (
    <CustomTouchableOpacity
      {...(testId && TestIds.testID(testId))}
      aria-label={props['aria-label'] ?? label}
      aria-busy={isBusy}
      disabled={disabled}
      // A busy button is not disabled: it would lose the keyboard's focus.
      onPress={isBusy ? undefined : () => props.onPress?.()}
      activeOpacity={isBusy ? 1 : 0.7}
      hitSlop={isSmall ? smallReach : undefined}
      style={[
        styles.button,
        isSmall && styles.small,
        isLarge && styles.large,
        styles[kind],
        disabled && kind !== 'plain' && styles.off,
        props.style,
      ]}
    >
      <View style={[styles.content, isBusy && styles.hidden]}>
        {icon && <AppImage source={icon} tintColor={ink} style={styles.icon} />}
        <CustomText
          variant={isSmall ? 'captionStrong' : isLarge ? 'heading' : 'bodyStrong'}
          numberOfLines={2}
          style={[styles.label, { color: ink }, props.labelStyle]}
        >
          {label}
        </CustomText>
      </View>
      {isBusy && <ActivityIndicator aria-hidden color={ink} style={styles.spinner} />}
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: Spacing.touch,
    paddingVertical: Spacing.smallest,
    paddingHorizontal: Spacing.larger,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacing.touch / 2,
  },
  small: { minHeight: SMALL_HEIGHT, paddingHorizontal: Spacing.base },
  large: { minHeight: LARGE_HEIGHT, paddingHorizontal: Spacing.small, borderRadius: LARGE_HEIGHT / 2 },
  primary: { backgroundColor: Palette.action },
  secondary: { borderWidth: 1, borderColor: Palette.action, backgroundColor: Palette.surface },
  plain: { paddingHorizontal: Spacing.smaller },
  off: { borderColor: Palette.fill, backgroundColor: Palette.fill },
  content: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  hidden: { opacity: 0 },
  icon: { width: 18, height: 18 },
  label: { flexShrink: 1, textAlign: 'center' },
  spinner: { position: 'absolute' },
});
