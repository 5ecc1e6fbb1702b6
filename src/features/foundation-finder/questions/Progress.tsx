/*
 * Turns the question list and the current index into pills, and splits them into two columns
 * around the shopper's picture. Assistive technology gets the whole block as one image with a
 * translated label for the position, not the separate pills.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { FoundationFinderQuestion } from '@/records/foundation-finder';
import { AppImage } from '@/ui/media/AppImage';
import { Spacing } from '@/ui/tokens/design-tokens';
import { Avater } from '../look/Avater';
import { FinderImages } from '../look/pictures';
import { Pill } from './Pill';

interface Props {
  questions: FoundationFinderQuestion[];
  /**
   * Counts from 0; the spoken label adds 1.
   */
  current: number;
  selfie?: string;
}

/** The selfie, with the first half of the questions on its left and the others on its right. */
export function Progress({ questions, current, selfie }: Props) {
  // Rounds up, so an odd count puts the extra pill on the left: five questions give three and two.
  // The side of each pill and both slices must use this same value, or lines would point away from
  // the selfie.
  const half = Math.ceil(questions.length / 2);
  const pills = questions.map(({ key, type }, index) => (
    <Pill
      key={key}
      label={index <= current ? type : `Q${index + 1}`}
      active={index === current}
      completed={index < current}
      side={index < half ? 'left' : 'right'}
    />
  ));
  return (
    <View
      accessible
      role="img"
      aria-label={I18n.translate('foundation_question_progress', { R1: current + 1, R2: questions.length })}
      style={styles.row}
    >
      <AppImage source={FinderImages.avaterBackground()} resizeMode="contain" style={StyleSheet.absoluteFill} />
      <View style={styles.group}>{pills.slice(0, half)}</View>
      <View style={styles.selfie}>{!!selfie && <Avater image={selfie} size={100} />}</View>
      <View style={styles.group}>{pills.slice(half)}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 136 },
  group: { flex: 1, gap: Spacing.large },
  selfie: { width: 80, alignItems: 'center' },
});
