import { LinkOrigin } from '@/analytics/link-origin';
import { AppConfigHelper } from '@/config/app-config-helper';
import { currentStore } from '@/config/current-store';
import { RegionService } from '@/config/region-service';
import { DeepLink } from '@/navigation/deep-link';
import { appScheme, prefixes } from '@/navigation/link-prefixes';
import { firstUrl, onUrl } from '@/platform/incoming-urls';

/** The one form in which links are followed and stored: scheme, market, path. */
export function toLink(path: string, market: string): string {
  let rest = path;
  // Promotion pages take no query, but only when the query is the first thing that follows their name.
  if (/promo-|PromotionLandingPage/.test(path) && path.match(/[?&~#$%^*()]/)?.[0] === '?') {
    rest = path.slice(0, path.indexOf('?'));
  }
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

/** Follows the link that opened the app, once, and all that arrive later. Returns what ends it. */
export function followIncomingLinks(): () => void {
  if (!hasFollowedFirst) firstUrl().then((url) => url && receive(url));
  hasFollowedFirst = true;
  return onUrl(receive);
}
