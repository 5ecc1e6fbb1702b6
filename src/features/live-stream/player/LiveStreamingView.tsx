import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { ShareHelper } from '@/flows/share-helper';
import { NavigationService } from '@/navigation/navigation-service';
import type { LiveVideo } from '@/records/live-stream';
import { ask } from '@/store/ask';
import { LiveStreamActions } from '@/store/live-stream/actions';
import { Screen } from '@/ui/layout/Screen';
import { Images } from '@/ui/pictures/images';
import { PageImages } from '@/ui/pictures/page-images';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';
import { captionOf } from '../captions';
import { HostRow } from '../HostRow';
import { usePollingLoad } from '../use-polling-load';
import type { LiveSession } from './live-streaming';
import { StreamPicture } from './StreamPicture';
import { StreamProducts } from './StreamProducts';

/** Null for a video that the service does not know. */
async function loadVideo({ userHashCode, videoId }: LiveSession): Promise<LiveVideo | null> {
  const reply = await ask((done, failed) => LiveStreamActions.getVideoInfo(userHashCode, videoId, done, failed));
  return reply?.status && reply.data?.vid_id ? reply.data : null;
}

/** The profile replaces the player, because closing it opens the stream again. */
const openHost = ({ host_id = '', vid_id }: LiveVideo) =>
  NavigationService.replace('LiveStreamProfile', { storeUserId: host_id, videoId: vid_id });

/** The player: the stream stays visible while its host and products scroll below it. */
export function LiveStreamingView({ session }: { session: LiveSession }) {
  // Refreshed, so that an upcoming stream starts for waiting viewers.
  const load = usePollingLoad(() => loadVideo(session), session.videoId);
  const video = load.data;
  const share = {
    icon: Images.icon_share(),
    label: I18n.translate('pdp_button_share'),
    onPress: () => ShareHelper.openShare(session.shareLink, video?.vid_title),
  };
  return (
    <Screen
      testID="Live"
      title={I18n.translate('discover_label_liveStream')}
      tone="petrol"
      back="close"
      actions={video ? [share] : []}
      showBag
      header={video && <StreamPicture video={video} />}
      load={load}
      isEmpty={!video}
      empty={{
        picture: PageImages.video_notfound(),
        text: I18n.translate('live_stream_label_gone'),
        button: {
          label: I18n.translate('live_stream_module_show_more_title'),
          onPress: () => {
            NavigationService.goBack();
            NavigationService.navigate('LiveStreamList');
          },
        },
      }}
      contentStyle={styles.content}
    >
      {!!video?.vid_title && <SectionHeading title={video.vid_title} style={styles.title} />}
      {!!video?.host_id && (
        <HostRow
          name={video.profile_realname ?? video.store_name}
          picture={video.store_thumb_img}
          caption={captionOf(video)}
          onPress={() => openHost(video)}
        />
      )}
      {video && <StreamProducts video={video} session={session} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.base, paddingBottom: Spacing.base },
  // Close to its host, whose row has a padding of its own.
  title: { margin: Spacing.base, marginBottom: -Spacing.base },
});
