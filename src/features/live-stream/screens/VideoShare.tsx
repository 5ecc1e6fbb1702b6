import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { asList } from '@/basics/as-list';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { dispatch } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { VideoShareActions } from '@/store/video-share/actions';
import type { SharedVideo } from '@/store/video-share/slice';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/layout/Screen';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { YouTubePlayer } from '@/ui/video/YouTubePlayer';
import { sharedVideoId } from '../videos';

const height = Math.round(((Theme.deviceWidth - 2 * Spacing.base) * 9) / 16);

const reload = () => dispatch(VideoShareActions.getVideoShareList());

function VideoModule({ video: { url, title = '', productCodes } }: { video: SharedVideo }) {
  // The shopper starts these players, so only unmounting them stops them reliably.
  const isInFront = useIsInFront();
  const label = I18n.translate('video_share_check');
  return (
    <View style={styles.card}>
      <View style={styles.player}>{isInFront && <YouTubePlayer videoId={sharedVideoId(url)} height={height} />}</View>
      <View style={styles.foot}>
        <CustomText variant="bodyStrong" numberOfLines={2} style={styles.title}>
          {title}
        </CustomText>
        <Button
          isSmall
          label={label}
          aria-label={`${label}, ${title}`}
          onPress={() => NavigationService.navigate('search', { productCodes })}
        />
      </View>
    </View>
  );
}

/** The shop's videos, each with a link to its products. */
export default function VideoShare() {
  const { videoShareList, error, loading } = useAppSelector((state) => state.videoShare);
  // Before the first paint, which would show an empty list.
  useLayoutEffect(reload, []);
  const videos = asList(videoShareList);
  const withoutVideos = error ? 'failed' : loading ? 'loading' : 'ready';
  return (
    <Screen
      testID="VideoShare"
      title={I18n.translate('videoShare_title')}
      ground="page"
      isPadded
      load={{ status: videos.length > 0 ? 'ready' : withoutVideos, reload }}
      isEmpty={videos.length === 0}
      empty={{ picture: PageImages.video_notfound(), text: I18n.translate('live_stream_no_related_explore') }}
    >
      {videos.map((video) => (
        <VideoModule key={video.id ?? video.url} video={video} />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: Spacing.rounded.small, backgroundColor: Palette.surface },
  player: { height, backgroundColor: Palette.action },
  foot: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small, padding: Spacing.small },
  title: { flex: 1 },
});
