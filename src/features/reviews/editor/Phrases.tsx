/*
 * Shows a titled row of chips that scrolls sideways and reports the pressed phrase to the parent,
 * which changes the comment.
 */
import { StyleSheet, View } from 'react-native';
import { Chip } from '@/ui/inputs/Chip';
import { SideScroll } from '@/ui/layout/SideScroll';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  title: string;
  /**
   * Each phrase is also the React key of its chip, so the list must not hold duplicates.
   */
  phrases: string[];
  onPress(phrase: string): void;
}

/** Words that a press adds to the comment, even while the keyboard is open. */
export const Phrases = ({ title, phrases, onPress }: Props) => (
  <View role="group" aria-label={title} style={styles.group}>
    <CustomText variant="caption" color="textSecondary">
      {title}
    </CustomText>
    <SideScroll keyboardShouldPersistTaps="always" style={styles.row} contentContainerStyle={styles.chips}>
      {phrases.map((phrase) => (
        <Chip key={phrase} label={phrase} onPress={() => onPress(phrase)} />
      ))}
    </SideScroll>
  </View>
);

/**
 * The row's negative margin and the chips' equal padding cancel out: chips scroll past the group's
 * edges, yet the first starts in line with the title.
 */
const styles = StyleSheet.create({
  group: { gap: Spacing.smallest },
  row: { marginHorizontal: -Spacing.base },
  chips: { paddingHorizontal: Spacing.base, gap: Spacing.smaller },
});
