import { StyleSheet, View } from 'react-native';
import { clamp } from '@/basics/geometry';
import { CustomText } from '../text/CustomText';
import { Colors, Theme, Typography } from '../tokens/design-tokens';

interface Props {
  progress: number;
  max: number;
  /** Shown at the end of the bar: the next level. */
  accountType?: string;
  progressBarColor?: string;
}

/** The member's progress towards the next level. */
export function ProgressBar({ progress, max, accountType, progressBarColor = Colors.strongPink }: Props) {
  // Without a next level there is nothing left to reach.
  const share = max > 0 ? clamp((progress / max) * 100, 0, 100) : 100;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={accountType}
      aria-valuenow={Math.round(share)}
      aria-valuemin={0}
      aria-valuemax={100}
      style={styles.row}
    >
      <View style={styles.track}>
        <View style={[styles.ground, { backgroundColor: progressBarColor }]} />
        <View style={[styles.bar, { width: `${share}%`, backgroundColor: progressBarColor }]} />
      </View>
      {!!accountType && (
        <CustomText isTiny style={styles.label}>
          {accountType}
        </CustomText>
      )}
    </View>
  );
}

const height = Theme.zeplinSize(6);
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  track: { flex: 1, height },
  ground: { ...StyleSheet.absoluteFill, borderRadius: 4, opacity: 0.25 },
  bar: { height, borderRadius: 4 },
  label: { marginLeft: 5, textAlign: 'center', fontSize: Typography.zeplin.font10 },
});
