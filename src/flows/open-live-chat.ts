import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';

/** Opens the chat rooms, or the web page that a market has instead. Returns whether it was the rooms. */
export function openLiveChat(title: string): boolean {
  const isWebPage = String(BuConfigFlags.getLiveChatMethod()).toLowerCase() === 'oracle';
  const url = BuConfigFlags.getLiveChatOracleURL();
  if (!isWebPage) NavigationService.navigate('live_chat');
  else if (url) NavigationService.navigate('Webview', { url, title });
  return !isWebPage;
}
