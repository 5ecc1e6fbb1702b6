import { StyleSheet } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { VariantChoice } from '../../page/variants';
import { ColourCircle, labelOf } from './Swatch';

interface Props {
  choice: VariantChoice;
  isSelected: boolean;
  onPress: (code: string) => void;
}

/** One colour in the list of all. */
export const ColourRow = ({ choice, isSelected, onPress }: Props) => (
  <CustomTouchableOpacity
    role="radio"
    aria-label={labelOf(choice)}
    aria-checked={isSelected}
    disabled={choice.isSoldOut}
    onPress={() => onPress(choice.code)}
    style={[styles.row, isSelected && styles.selected]}
  >
    <ColourCircle colour={choice.colour} isCrossedOut={choice.isSoldOut} />
    <CustomText
      variant={isSelected ? 'bodyStrong' : 'body'}
      color={choice.isSoldOut ? 'textMuted' : 'text'}
      style={styles.name}
    >
      {choice.name && labelOf(choice)}
    </CustomText>
    {isSelected && <AppImage source={Images.tick_purple()} style={styles.tick} />}
  </CustomTouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    paddingVertical: Spacing.smaller,
    paddingHorizontal: Spacing.base,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
  },
  selected: { backgroundColor: Palette.accentTint },
  name: { flex: 1 },
  tick: { width: 20, height: 20 },
});
