import { LinkOrigin } from '@/analytics/link-origin';
import { AppConfigHelper } from '@/config/app-config-helper';
import { RegionService } from '@/config/region-service';
import { DeepLink } from '@/navigation/deep-link';
import { appScheme, prefixes } from '@/navigation/link-prefixes';
import { withoutPromotionQuery } from '@/navigation/parse-link';
import { firstUrl, onUrl } from '@/platform/incoming-urls';
import { NotificationService } from '@/platform/notifications';
import { currentStore } from '@/store/current-store';

/** The one form in which links are followed and stored: scheme, market, path. */
export function toLink(path: string, market: string): string {
  const rest = withoutPromotionQuery(path);
  return rest.split('/')[0] === market ? `${appScheme}${rest}` : `${appScheme}${market}/${rest}`;
}

function receive(url: string): void {
  const prefix = prefixes.find((start) => url.startsWith(start));
  const arrived = prefix && url.slice(prefix.length);
  if (!arrived) return;
  const path = DeepLink.handleFacebookDeeplink(arrived) ?? arrived;
  LinkOrigin.omniTrafficSource(path);
  if (AppConfigHelper.isAvailableDomain(path)) LinkOrigin.collectUTM_ecid(path);
  // At the very first start no market is chosen yet.
  DeepLink.receive(toLink(path, currentStore.region() || RegionService.getRegion()));
}

let hasFollowedFirst = false;

/** Follows the link that opened the app, once, and all links and notifications that come later. Returns what ends it. */
export function followIncomingLinks(): () => void {
  if (!hasFollowedFirst) firstUrl().then((url) => url && receive(url));
  hasFollowedFirst = true;
  const ends = [onUrl(receive), NotificationService.onOpened(DeepLink.pushNotificationDeepLinkHandle)];
  return () => {
    for (const end of ends) end();
  };
}
