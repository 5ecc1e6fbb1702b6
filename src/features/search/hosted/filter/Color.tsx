import { StyleSheet, View } from 'react-native';
import { Common } from '@/features/product-filters';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';

interface Props {
  title: string;
  /** A label is the colour and its name: "#C8242F|Cherry". */
  values: { label: string; isRefined: boolean }[];
  onToggle: (label: string) => void;
}

const nameOf = (label: string) => label.split('|')[1] ?? '';

/** The filter's section of colour swatches. */
export function Color({ title, values, onToggle }: Props) {
  if (values.length === 0) return null;
  const chosen = values.filter(({ isRefined }) => isRefined);
  return (
    <Common title={title} hint={Common.hintTemplate(chosen.length, nameOf(chosen[0]?.label ?? ''))} hideBottomLine>
      <View style={styles.swatches}>
        {values.map(({ label, isRefined }) => (
          <CustomTouchableOpacity
            key={label}
            role="checkbox"
            aria-checked={isRefined}
            aria-label={nameOf(label) || label}
            onPress={() => onToggle(label)}
            style={styles.reach}
          >
            <View style={[styles.frame, isRefined && styles.chosen]}>
              <View style={[styles.swatch, { backgroundColor: label.split('|')[0] || Palette.surface }]} />
            </View>
          </CustomTouchableOpacity>
        ))}
      </View>
    </Common>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  swatches: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: Theme.zeplinSize(12) },
  reach: { ...centred, width: Spacing.touch, height: Spacing.touch },
  frame: { ...centred, width: 34, height: 34, borderRadius: 17 },
  chosen: { borderWidth: 2, borderColor: Palette.accent },
  swatch: { width: 26, height: 26, borderRadius: 13, borderWidth: 1, borderColor: Palette.divider },
});
