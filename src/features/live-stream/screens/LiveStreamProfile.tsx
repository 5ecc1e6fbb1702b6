import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { failedChangeText } from '@/flows/failed-change-text';
import { blockBack } from '@/navigation/block-back';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { askToSignIn } from '@/navigation/sign-in';
import type { LiveHost } from '@/records/live-stream';
import { formatCount } from '@/rules/product/currency';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { LiveStreamActions } from '@/store/live-stream/actions';
import { Button } from '@/ui/buttons/Button';
import { useBusy } from '@/ui/buttons/use-busy';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { HostPicture } from '../HostPicture';
import { VideoList } from '../list/VideoList';
import { LiveStreamBridge } from '../live-stream-bridge';
import { loadViewer } from '../requests';
import { usePollingLoad } from '../use-polling-load';

async function loadHost(follow_id: string): Promise<LiveHost> {
  const { hashedId: userhashcode = '' } = await loadViewer();
  const host = await ask((done, failed) => LiveStreamActions.getLiveHost({ follow_id, userhashcode }, done, failed));
  if (!host?.status) throw new Error('The host was refused');
  return host;
}

async function sendFollow(follow_id: string, isWanted: boolean): Promise<void> {
  const { hashedId: token } = await loadViewer();
  const type = isWanted ? 'insert' : 'delete';
  const reply = await ask((done, failed) => LiveStreamActions.getFollowUser({ token, type, follow_id }, done, failed));
  if (!reply?.status) throw { code: 'NOT_FOLLOWED' };
}

const Count = ({ value, labelKey }: { value?: number; labelKey: string }) => (
  <View style={styles.count}>
    <CustomText variant="title">{formatCount(value || 0)}</CustomText>
    <CustomText variant="caption" color="textMuted">
      {I18n.translate(labelKey)}
    </CustomText>
  </View>
);

/** Closes the profile, and opens the stream again from which it was opened. */
function returnTo(videoId: string): void {
  NavigationService.goBack();
  LiveStreamBridge.open(videoId, '', undefined, true);
}

/** A host with their videos, and the button that follows them. */
export default function LiveStreamProfile({ route, navigation }: ScreenProps<'LiveStreamProfile'>) {
  const { storeUserId, videoId } = route.params;
  // The phone's own Back button would leave the stream too.
  useEffect(() => (videoId ? blockBack(navigation, () => returnTo(videoId)) : undefined), [navigation, videoId]);
  const load = usePollingLoad(() => loadHost(storeUserId), storeUserId);
  const isFollowed = load.data?.is_followed === 'YES';

  const [follow, isBusy] = useBusy(async (isWanted: boolean) => {
    try {
      await sendFollow(storeUserId, isWanted);
      load.replace({ ...load.data, is_followed: isWanted ? 'YES' : 'NO' });
    } catch (failure) {
      Toast.show(failedChangeText(failure, I18n.translate('live_stream_label_followFailed')));
    }
    // Also after a refusal: the member may have followed the host on another device.
    load.refresh();
  });

  return (
    <Screen
      testID="LiveStreamProfile"
      title={load.data?.data?.[0]?.profile_realname ?? ''}
      back="close"
      onBack={videoId ? () => returnTo(videoId) : undefined}
      load={load}
      scrolls={false}
      reachesEnd
    >
      {(host) => (
        <>
          <View style={styles.profile}>
            <HostPicture address={host.avatar_image} size={80} />
            <View style={styles.facts}>
              <View style={styles.counts}>
                <Count value={host.video_count} labelKey="live_stream_followers_videos" />
                <Count value={host.followhost_count} labelKey="live_stream_followers_label" />
              </View>
              <Button
                isSmall
                kind={isFollowed ? 'secondary' : 'primary'}
                label={I18n.translate(isFollowed ? 'live_stream_following_label' : 'live_stream_follow_label')}
                isBusy={isBusy}
                onPress={() => (MemberSession.isLogin() ? follow(!isFollowed) : askToSignIn(() => follow(true)))}
                style={styles.follow}
              />
            </View>
          </View>
          <VideoList
            load={load}
            videos={host.data}
            empty={{ picture: PageImages.video_notfound(), text: I18n.translate('live_stream_no_related_explore') }}
          />
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  profile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.larger,
    paddingVertical: Spacing.base,
    paddingHorizontal: Spacing.largest,
  },
  facts: { flex: 1, gap: Spacing.smaller },
  counts: { flexDirection: 'row' },
  count: { flex: 1, alignItems: 'center' },
  follow: { alignSelf: 'stretch' },
});
