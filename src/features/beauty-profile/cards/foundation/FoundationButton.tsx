import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Typography } from '@/ui/tokens/design-tokens';
import type { ShadeEntry } from './shades';

interface Props {
  shade: ShadeEntry;
  selected: boolean;
  onSelect: () => void;
}

/** A shade to choose. One without a product shows that nothing was found. */
export const FoundationButton = ({ shade: { label, colorCode, variant }, selected, onSelect }: Props) => (
  <CustomTouchableOpacity
    role="radio"
    aria-label={label}
    aria-checked={selected}
    onPress={onSelect}
    style={styles.button}
  >
    <View style={[styles.disc, selected && styles.chosen, { backgroundColor: variant ? colorCode : Palette.surface }]}>
      {!variant && <AppImage source={Images.noResult()} resizeMode="contain" style={StyleSheet.absoluteFill} />}
    </View>
    <CustomText variant={selected ? 'captionStrong' : 'caption'} style={styles.label}>
      {label}
    </CustomText>
  </CustomTouchableOpacity>
);

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', gap: Spacing.smallest },
  disc: {
    width: 38,
    height: 38,
    margin: 5,
    borderWidth: 2,
    borderColor: Palette.surface,
    borderRadius: 24,
    boxShadow: '0 2px 6px rgba(110, 60, 20, 0.25)',
  },
  chosen: { width: 48, height: 48, margin: 0, borderWidth: 3 },
  label: { fontSize: Typography.zeplin.font13, color: '#845761', textAlign: 'center' },
});
