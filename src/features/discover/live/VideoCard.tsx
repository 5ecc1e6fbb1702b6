import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import { LiveStreamBridge, StatusBadge } from '@/features/live-stream';
import type { LiveVideo } from '@/records/live-stream';
import { formatCount } from '@/rules/product/currency';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { DiscoverImages } from '../pictures';
import { commentCount } from './live-cards';
import { VideoProducts } from './VideoProducts';

const Counter = ({ icon, labelKey, count }: { icon: ImageSource; labelKey: string; count: string | number }) => (
  <View accessible role="img" aria-label={I18n.translate(labelKey, { R1: count })} style={styles.counter}>
    <AppImage source={icon} tintColor={Palette.textMuted} style={styles.icon} />
    <CustomText variant="caption" color="textMuted">
      {count}
    </CustomText>
  </View>
);

/** A stream with its state, its products and its counts. */
export function VideoCard({ video }: { video: LiveVideo }) {
  function watch() {
    FaEventLog.sendModifaceCustomEventLog(FaEventName.LIVE_CLICK_ON_WATCHING, {
      livestream_name: video.cat_name ?? '',
      brand_name: video.store_name ?? '',
    });
    LiveStreamBridge.open(video.vid_id);
  }
  return (
    <CustomTouchableOpacity role="link" onPress={watch} style={styles.card}>
      <View>
        <CustomText variant="bodyStrong" numberOfLines={1}>
          {video.vid_title}
        </CustomText>
        <Counter
          icon={Images.icon_view()}
          labelKey="live_stream_label_views"
          count={formatCount(video.vid_views || 0)}
        />
      </View>
      <AppImage source={{ uri: video.vid_thumbnail }} style={styles.thumbnail}>
        <StatusBadge status={video.vid_status} />
      </AppImage>
      <VideoProducts videoId={video.vid_id} />
      <View style={styles.counters}>
        <Counter icon={DiscoverImages.like} labelKey="live_stream_label_likes" count={video.likecount ?? 0} />
        <Counter icon={Images.icon_comment()} labelKey="live_stream_label_comments" count={commentCount(video)} />
      </View>
    </CustomTouchableOpacity>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  card: {
    width: zeplinSize(226),
    gap: Spacing.smaller,
    padding: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  thumbnail: { height: zeplinSize(104), borderRadius: Spacing.rounded.tiny },
  counters: { flexDirection: 'row', gap: Spacing.base },
  counter: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  icon: { width: 14, height: 14 },
});
