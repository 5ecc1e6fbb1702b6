import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import type { LiveVideo } from '@/records/live-stream';
import { LiveStreamBridge } from './live-stream-bridge';

/** Opens the stream of a card. */
export function openStream({ vid_id, vid_title, store_name }: LiveVideo): void {
  InsiderTracker.sendEvent(InsiderStringKey.liveClickOnWatching, {
    livestream_name: vid_title ?? '',
    brand_name: store_name ?? '',
  });
  LiveStreamBridge.open(vid_id);
}
