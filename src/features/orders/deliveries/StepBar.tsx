import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { Progress } from './progress';

const hasBlank = (step: string) => step.includes(' ');

/** The steps of a delivery, filled up to the current one. */
export const StepBar = ({ steps, reached }: Pick<Progress, 'steps' | 'reached'>) => (
  <View
    accessible
    role="progressbar"
    aria-label={steps[reached - 1]}
    aria-valuemin={0}
    aria-valuemax={steps.length}
    aria-valuenow={reached}
    style={styles.bar}
  >
    {steps.map((step, index) => (
      <View key={step} style={[styles.step, !hasBlank(step) && steps.some(hasBlank) && styles.oneWord]}>
        <View style={[styles.track, index < reached && styles.reached]} />
        <CustomText variant="tag" color={index + 1 === reached ? 'accent' : 'textMuted'} style={styles.label}>
          {step}
        </CustomText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: Spacing.smallest },
  // As wide as the label needs: equal shares would break long words.
  step: { flexGrow: 1, flexShrink: 1, gap: Spacing.smallest },
  // The others can wrap. Thai and Chinese, which are written without spaces, break anywhere.
  oneWord: { flexShrink: 0 },
  track: { height: 6, borderRadius: 3, backgroundColor: Palette.fill },
  reached: { backgroundColor: Palette.accent },
  label: { textAlign: 'center' },
});
