import { Pressable, StyleSheet, View } from 'react-native';
import type { GlowscanQuestion } from '@/records/skin-analysis';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { RunImages } from '../stage/pictures';

interface Props {
  question: GlowscanQuestion;
  answerLabel: string | undefined;
  /** The distance from the open card; negative for a previous card. */
  distance: number;
  inset: number;
  /** Undefined while earlier questions are unanswered. */
  onOpen?: () => void;
}

const SHOWN = 70;
const COVERED = 28;

/** The visible edge of a card behind its neighbour. */
export const FoldedCard = ({ question, answerLabel, distance, inset, onOpen }: Props) => (
  <Pressable
    role="button"
    aria-label={[question.overlapTitle, answerLabel].filter(Boolean).join(', ')}
    disabled={!onOpen}
    onPress={onOpen}
    style={[
      styles.card,
      distance < 0 ? styles.before : styles.after,
      {
        zIndex: 50 - Math.abs(distance),
        marginHorizontal: inset / 2,
        backgroundColor: question.background ?? Palette.fill,
      },
    ]}
  >
    <View style={styles.words}>
      <CustomText
        variant={answerLabel ? 'caption' : 'heading'}
        color={onOpen && !answerLabel ? 'text' : 'textSecondary'}
      >
        {question.overlapTitle}
      </CustomText>
      {!!answerLabel && <CustomText variant="heading">{answerLabel}</CustomText>}
    </View>
    {onOpen && (
      <View style={[styles.arrow, !answerLabel && styles.next]}>
        <AppImage
          source={RunImages.onward}
          tintColor={answerLabel ? Palette.accent : Palette.textOnDark}
          style={styles.icon}
        />
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    height: SHOWN + COVERED,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.large,
    borderRadius: Spacing.larger,
    boxShadow: '0 0 10px rgba(12, 51, 58, 0.1)',
  },
  before: { marginBottom: -COVERED, paddingBottom: COVERED },
  after: { marginTop: -COVERED, paddingTop: COVERED },
  words: { flex: 1 },
  arrow: { padding: Spacing.smaller, borderRadius: 17, backgroundColor: Palette.surface },
  next: { backgroundColor: Palette.accent },
  icon: { width: 18, height: 18 },
});
