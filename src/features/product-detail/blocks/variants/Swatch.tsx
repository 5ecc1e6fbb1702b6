import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { ownColours } from '@/ui/tokens/own-colours';
import type { VariantChoice } from '../../page/variants';

/** The name of a size or a colour, and whether it is available. */
export const labelOf = ({ name, code, isSoldOut }: VariantChoice): string =>
  isSoldOut ? I18n.translate('pdp_label_variantSoldOut', { R1: name || code }) : name || code;

interface Props {
  choice: VariantChoice;
  isSelected: boolean;
  /** Draws a line through it. */
  isCrossedOut: boolean;
  disabled?: boolean;
  onPress: (code: string) => void;
}

export const ColourCircle = ({ colour, isCrossedOut }: { colour: string | undefined; isCrossedOut: boolean }) => (
  <View style={[styles.circle, { backgroundColor: colour }, ownColours]}>
    {isCrossedOut && <View style={styles.stroke} />}
  </View>
);

/** One colour, as a circle in a ring. */
export const Swatch = ({ choice, isSelected, isCrossedOut, disabled, onPress }: Props) => (
  <CustomTouchableOpacity
    role="radio"
    aria-label={labelOf(choice)}
    aria-checked={isSelected}
    disabled={disabled}
    onPress={() => onPress(choice.code)}
    style={[styles.ring, isSelected && styles.selected]}
  >
    <ColourCircle colour={choice.colour} isCrossedOut={isCrossedOut} />
  </CustomTouchableOpacity>
);

const CIRCLE = 34;
const styles = StyleSheet.create({
  ring: {
    width: Spacing.touch,
    height: Spacing.touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Palette.border,
    borderRadius: Spacing.touch / 2,
  },
  selected: { borderWidth: 2, borderColor: Palette.accent },
  circle: { width: CIRCLE, height: CIRCLE, justifyContent: 'center', borderRadius: CIRCLE / 2 },
  // Dark with light edges, so that it is visible on every colour.
  stroke: {
    height: 4,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Palette.surface,
    backgroundColor: Palette.textSecondary,
    transform: [{ rotate: '-45deg' }],
  },
});
