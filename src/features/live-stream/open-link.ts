import { NavigationService } from '@/navigation/navigation-service';
import { LiveStreamBridge } from './live-stream-bridge';

/** A link opens its stream, or without an id the list. A market without streams has neither. */
export async function openLink(videoId: string): Promise<boolean> {
  if (!LiveStreamBridge.isEnableLiveStreaming()) return false;
  if (videoId) await LiveStreamBridge.open(videoId);
  else NavigationService.navigate('LiveStreamList');
  return true;
}
