import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import type { LiveCategory } from '@/records/live-stream';
import { Chip } from '@/ui/inputs/Chip';
import { SideScroll } from '@/ui/layout/SideScroll';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  chips: LiveCategory[];
  chosen: string[];
  onPress: (chip: LiveCategory) => void;
}

export function CategoryChips({ chips, chosen, onPress }: Props) {
  const row = useRef<ScrollView>(null);
  // The initial chip may be beyond the screen's edge.
  const preselected = useRef(chosen[0]);
  function reveal(id: string, x: number) {
    if (id !== preselected.current) return;
    preselected.current = undefined;
    row.current?.scrollTo({ x: x - Spacing.extraLarge, animated: false });
  }
  if (chips.length === 0) return null;
  return (
    <SideScroll ref={row} style={styles.row} contentContainerStyle={styles.chips}>
      {chips.map((chip) => (
        <View key={chip.cat_id} onLayout={({ nativeEvent }) => reveal(chip.cat_id, nativeEvent.layout.x)}>
          <Chip label={chip.cat_name ?? ''} isSelected={chosen.includes(chip.cat_id)} onPress={() => onPress(chip)} />
        </View>
      ))}
    </SideScroll>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: Spacing.smaller, paddingHorizontal: Spacing.base, paddingBottom: Spacing.small },
});
