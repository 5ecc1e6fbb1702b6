import type { ReactNode, Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  label: string;
  isChosen: boolean;
  hasError?: boolean;
  disabled?: boolean;
  icon?: ReactNode;
  /** For choices beside their question: the mark follows its text. */
  isInline?: boolean;
  onPress(): void;
  ref?: Ref<View>;
}

/** One choice of a radio group, pressed on its mark or its text. */
export const Radio = ({ label, isChosen, hasError, disabled, icon, isInline, onPress, ref }: Props) => (
  <CustomTouchableOpacity
    {...{ ref, disabled, onPress }}
    role="radio"
    aria-label={label}
    aria-checked={isChosen}
    style={[styles.row, isInline && styles.inline]}
  >
    <AppImage
      source={isChosen ? Images.tolvary_tick_selected() : Images.tolvary_tick_unselected()}
      style={styles.mark}
    />
    {icon}
    <CustomText
      variant="body"
      color={hasError ? 'error' : disabled && !isChosen ? 'textMuted' : isInline ? 'textSecondary' : 'text'}
      style={styles.label}
    >
      {label}
    </CustomText>
  </CustomTouchableOpacity>
);

const styles = StyleSheet.create({
  row: { minHeight: Spacing.touch, flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  inline: { flexDirection: 'row-reverse', gap: 5 },
  mark: { width: 20, height: 20 },
  label: { flexShrink: 1 },
});
