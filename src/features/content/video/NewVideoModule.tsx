import { Platform, View } from 'react-native';
import { HuaweiDevice } from '@/config/huawei-device';
import type { CmsComponent } from '@/records/cms';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { Colors } from '@/ui/tokens/design-tokens';
import { frameAddress } from '@/ui/video/page-source';
import { VideoFrame } from '@/ui/video/VideoFrame';
import { getYouTubeVideoId, playerOf } from '@/ui/video/youtube';

interface Props {
  video?: CmsComponent;
  playerHeight?: number;
}

/** Android phones play by the video's id; elsewhere the address from the content is used unchanged. */
const playsById = () => Platform.OS === 'android' && !HuaweiDevice.isHuaweiDevice();

/** The video of a component. Only unmounting the player reliably stops it when another screen opens. */
export function NewVideoModule({ video, playerHeight = 0 }: Props) {
  const isInFront = useIsInFront();
  const address = frameAddress(video?.content);
  return (
    <View style={{ height: playerHeight, backgroundColor: Colors.grey }}>
      {isInFront && address && (
        <VideoFrame address={playsById() ? playerOf(getYouTubeVideoId(address)) : address} height={playerHeight} />
      )}
    </View>
  );
}
