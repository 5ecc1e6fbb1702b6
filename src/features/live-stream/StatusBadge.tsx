import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Pulse } from '@/ui/states/Pulse';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const badges = [
  { status: '2', textKey: 'live_stream_live', ground: Palette.error, isPlaying: true },
  { status: '0', textKey: 'live_stream_tag_replay', ground: Palette.action, isPlaying: true },
  { status: '1', textKey: 'live_stream_tag_comingSoon', ground: Palette.fill, isPlaying: false },
];

/** Whether a stream is live, a replay or upcoming. */
export function StatusBadge({ status }: { status?: string | number }) {
  const badge = badges.find((one) => one.status === String(status));
  if (!badge) return null;
  return (
    <View style={[styles.badge, { backgroundColor: badge.ground }]}>
      {badge.isPlaying && <Pulse style={styles.dot} />}
      <CustomText variant="tag" color={badge.isPlaying ? 'textOnDark' : 'textSecondary'}>
        {I18n.translate(badge.textKey)}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 6,
    left: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smallest,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: Spacing.smallest,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Palette.textOnDark },
});
