import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { AnswerProps } from './AnswerControls';
import { choicesOf } from './quiz';

/** From dry to oily. */
export const scaleColors = ['#38BBED', '#49DFEE', '#80D8A9', '#FFBF1B', '#F57F12'] as const;

/** The skin types on a line, which is filled with their colours up to the selected one. */
export function SkinTypeScale({ question, answer, onAnswer }: AnswerProps) {
  const choices = choicesOf(question);
  const chosen = choices.findIndex(({ value }) => value === answer?.value);
  const [first, second, ...others] = scaleColors.slice(0, chosen + 1).map((color) => `${color}CC`);
  const margin = `${50 / choices.length}%` as const;
  return (
    <View>
      <CustomText aria-hidden variant="title" color="accent" style={styles.answer}>
        {answer?.label}
      </CustomText>
      <View>
        <View style={[styles.track, { left: margin, right: margin }]}>
          {first && second && (
            <LinearGradient
              colors={[first, second, ...others]}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={[styles.filled, { width: `${(100 * chosen) / (choices.length - 1)}%` }]}
            />
          )}
        </View>
        <View role="radiogroup" aria-label={question.subTitle} style={styles.row}>
          {choices.map((choice, at) => (
            <CustomTouchableOpacity
              key={choice.value}
              role="radio"
              aria-label={choice.label}
              aria-checked={at === chosen}
              onPress={() => onAnswer(choice)}
              style={styles.position}
            >
              <View style={[styles.knob, { borderColor: scaleColors[at] }, at === chosen && styles.chosen]}>
                {at <= chosen && <View style={[styles.dot, { backgroundColor: scaleColors[at] }]} />}
              </View>
            </CustomTouchableOpacity>
          ))}
        </View>
      </View>
      <View aria-hidden style={styles.legend}>
        <CustomText variant="caption" color="textMuted" style={styles.end}>
          {choices[0]?.label}
        </CustomText>
        <CustomText variant="caption" color="textMuted" style={[styles.end, styles.last]}>
          {choices.at(-1)?.label}
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  answer: { minHeight: 30, textAlign: 'center' },
  row: { flexDirection: 'row' },
  track: { position: 'absolute', top: Spacing.touch / 2 - 4, height: 8, backgroundColor: Palette.fill },
  filled: { height: 8 },
  position: { flex: 1, height: Spacing.touch, alignItems: 'center', justifyContent: 'center' },
  knob: { width: 28, height: 28, padding: 3, borderWidth: 3, borderRadius: 20, backgroundColor: Palette.surface },
  chosen: { width: 40, height: 40 },
  dot: { flex: 1, borderRadius: 20 },
  legend: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smallest,
    paddingHorizontal: Spacing.smaller,
  },
  end: { flex: 1 },
  last: { textAlign: 'right' },
});
