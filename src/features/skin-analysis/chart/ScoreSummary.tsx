import { StyleSheet, View } from 'react-native';
import type { SkinAnalystData } from '@/records/skin-analysis';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { prescriptionText } from '../result/words';
import { ScoreRing } from './ScoreRing';

/** Skin age and overall score, side by side. */
export const ScoreSummary = ({ analysis }: { analysis: SkinAnalystData }) => (
  <View style={styles.row}>
    <View accessible style={styles.figure}>
      <View style={styles.disc}>
        <CustomText variant="headline">{analysis.calculatedAge ?? '–'}</CustomText>
      </View>
      <CustomText variant="caption" color="textSecondary" style={styles.name}>
        {prescriptionText('skin_age')}
      </CustomText>
    </View>
    <View accessible testID="overallScore" style={styles.figure}>
      <ScoreRing score={analysis.overallScore} size={SIZE} />
      <CustomText variant="caption" color="textSecondary" style={styles.name}>
        {prescriptionText('skin_overall_score')}
      </CustomText>
    </View>
  </View>
);

const SIZE = 68;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.smaller },
  // The names are above, but are read after their figures.
  figure: { flex: 1, maxWidth: 120, flexDirection: 'column-reverse', alignItems: 'center', gap: Spacing.smallest },
  disc: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: Palette.accentTint,
  },
  name: { textAlign: 'center' },
});
