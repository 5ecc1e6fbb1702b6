import { HuaweiDevice } from '@/config/huawei-device';
import { AppWebView } from '@/ui/media/AppWebView';
import { playerPage } from './page-source';

export interface VideoFrameProps {
  /** An http or https address. */
  address: string;
  height: number;
}

/** The player of a video that another site shows. */
export const VideoFrame = ({ address, height }: VideoFrameProps) => (
  <AppWebView
    // Players want to know which page they stand on.
    source={{ html: playerPage(address), baseUrl: 'https://localhost' }}
    style={{ height, opacity: 0.99 }}
    scalesPageToFit
    scrollEnabled={false}
    allowsFullscreenVideo
    allowsInlineMediaPlayback
    // Phones without Google's services stop the app when their hardware draws such a page.
    androidLayerType={HuaweiDevice.isHuaweiDevice() ? 'software' : 'none'}
  />
);
