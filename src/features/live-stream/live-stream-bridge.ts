import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import type { LiveVideo } from '@/records/live-stream';

const REFRESH_PERIOD = 60_000;
/** What runs now, what is coming, then the replays. */
const statusOrder = ['2', '1', '0'];

function rankOf({ vid_status }: LiveVideo): number {
  const rank = statusOrder.indexOf(String(vid_status));
  return rank < 0 ? statusOrder.length : rank;
}

let refreshTimer: ReturnType<typeof setInterval> | undefined;

/** What other features use of the live streams. */
export const LiveStreamBridge = {
  isEnableLiveStreaming: (): boolean => Boolean(BuConfigFlags._getBuConfigList().LIVESTREAM?.LIVESTREAM_DOMAIN),

  getSortedVideoList: (list: LiveVideo[] = []): LiveVideo[] => [...list].sort((a, b) => rankOf(a) - rankOf(b)),

  /** Shows a video. `onClose` runs when the shopper leaves it. */
  open(videoId: string, _text?: string, _option?: unknown, _isReturn?: boolean, onClose?: () => void): void {
    NavigationService.navigate('Live', { videoId, onClose });
  },

  /** Starts or stops the periodic refresh. Only one runs, whichever screen started it. */
  backgroundUpdate(isOn: boolean, refresh?: () => void): void {
    clearInterval(refreshTimer);
    refreshTimer = isOn && refresh ? setInterval(refresh, REFRESH_PERIOD) : undefined;
  },
};
