import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { backendUrl } from '@/config/build/build-config';
import { NavigationService } from '@/navigation/navigation-service';
import { say } from '../page/catalogue';

/** The web shop's page about Hueroom. Hong Kong's serves every market. */
export const HUEROOM_PAGE = '/zh-hk/my_hueroom?appwebview=true';

/** For members without a season: where and how to get one. */
export function showHueroomDetails(): void {
  FaEventLog.sendFAEventLog(FaEventName.BP_SEASONAL, { eventLabel: 'BeautyProfile_first' });
  NavigationService.push('Webview', {
    url: backendUrl('webShop') + HUEROOM_PAGE,
    title: say('BP.HUEROOM_TITLE', 'My Hueroom'),
  });
}
