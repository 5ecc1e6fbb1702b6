import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { SkinConcern } from '@/records/skin-analysis';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { getScoreElementPosition, scoreOf } from '../helper/scores';
import { prescriptionText } from './words';

const TRACK = Theme.deviceWidth - 76;
const TIP = 100;
const MARKER = 25;
const TAIL = 10;
const colors = ['#F57F12', '#FFBF1B', '#52E1DD', '#38BBED'] as const;

/** The position of a score between "priority" and "great". */
export function ScoreBar({ concern }: { concern: SkinConcern }) {
  const top = prescriptionText('SLIDER_STEP') || '10';
  const leftOf = (width: number) => getScoreElementPosition(concern.percentScore, top, width, TRACK);
  const score = Math.round((scoreOf(concern) || 0) * 100) / 100;
  const marker = leftOf(MARKER);
  return (
    <View style={styles.bar}>
      <View style={[styles.tip, { marginLeft: leftOf(TIP) }]}>
        <CustomText variant="heading" color="textOnDark">{`${score}/${top}`}</CustomText>
      </View>
      <View style={[styles.tail, { marginLeft: marker + (MARKER - TAIL) / 2 }]} />
      <View style={styles.line}>
        <LinearGradient colors={colors} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }} style={styles.track}>
          <View style={[styles.unreached, { marginLeft: marker + MARKER / 2 }]} />
        </LinearGradient>
        <View style={[styles.marker, { left: marker }]} />
      </View>
      <View style={styles.scale}>
        {['skin_priority', 'skin_good', 'skin_great'].map((code) => (
          <CustomText key={code} variant="caption" color="textSecondary">
            {prescriptionText(code)}
          </CustomText>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: TRACK, alignSelf: 'center' },
  tip: {
    width: TIP,
    alignItems: 'center',
    paddingVertical: Spacing.smallest,
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Palette.action,
  },
  tail: { width: TAIL, height: TAIL, marginTop: -6, backgroundColor: Palette.action, transform: [{ rotate: '45deg' }] },
  line: { height: MARKER, marginVertical: Spacing.smallest, justifyContent: 'center' },
  track: { height: 12, overflow: 'hidden', borderRadius: 6 },
  unreached: { flex: 1, backgroundColor: Palette.surface, opacity: 0.55 },
  marker: {
    position: 'absolute',
    width: MARKER,
    height: MARKER,
    borderWidth: 4,
    borderRadius: MARKER / 2,
    borderColor: Palette.action,
    backgroundColor: Palette.surface,
  },
  scale: { flexDirection: 'row', justifyContent: 'space-between' },
});
