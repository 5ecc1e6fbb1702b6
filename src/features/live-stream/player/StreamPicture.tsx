import { StyleSheet, View } from 'react-native';
import type { LiveVideo } from '@/records/live-stream';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppImage } from '@/ui/media/AppImage';
import { Theme } from '@/ui/tokens/design-tokens';
import { VideoPlayer } from '@/ui/video/VideoPlayer';
import { YouTubePlayer } from '@/ui/video/YouTubePlayer';
import { getYoutubeId } from '@/ui/video/youtube';
import { StatusBadge } from '../StatusBadge';
import { isComingSoon, isLive, pictureAt } from '../videos';

const height = Math.round(Theme.deviceWidth * 0.75);

function Film({ video }: { video: LiveVideo }) {
  const isPlaying = useIsInFront();
  const { vid_location: url, vid_thumbnail: poster } = video;
  if (!url || isComingSoon(video)) return <AppImage source={pictureAt(poster)} resizeMode="cover" style={styles.box} />;
  const youtubeId = getYoutubeId(url);
  if (youtubeId) return <YouTubePlayer videoId={youtubeId} height={height} isPlaying={isPlaying} />;
  return <VideoPlayer url={url} poster={poster} isPlaying={isPlaying} isLooping={isLive(video)} hasControls />;
}

/** The stream, or its picture until it begins. It is paused while another screen covers it. */
export const StreamPicture = ({ video }: { video: LiveVideo }) => (
  <View style={styles.box}>
    <Film video={video} />
    <StatusBadge status={video.vid_status} />
  </View>
);

const styles = StyleSheet.create({ box: { height } });
