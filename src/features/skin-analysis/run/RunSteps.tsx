import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { RunImages } from '../stage/pictures';
import { StageColors } from '../stage/Stage';

/** The steps of an analysis: done, in progress, and to come. */
export const RunSteps = ({ labels, current }: { labels: string[]; current: number }) => (
  <View role="list" style={styles.list}>
    {labels.map((label, at) => (
      <View key={label} role="listitem" style={styles.step}>
        {at < current && <AppImage source={RunImages.passed} style={styles.mark} />}
        {at === current && <ActivityIndicator aria-hidden color={Palette.brand} style={styles.mark} />}
        {at > current && <View style={[styles.mark, styles.toCome]} />}
        <CustomText
          variant={at === current ? 'bodyStrong' : 'body'}
          style={[styles.label, at <= current && styles.reached]}
        >
          {label}
        </CustomText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: {
    gap: Spacing.small,
    padding: Spacing.base,
    borderRadius: Spacing.rounded.base,
    backgroundColor: StageColors.glass,
  },
  step: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  mark: { width: 22, height: 22 },
  toCome: { borderWidth: 2, borderColor: StageColors.line, borderRadius: 11 },
  label: { flex: 1, color: StageColors.softText },
  reached: { color: Palette.textOnDark },
});
