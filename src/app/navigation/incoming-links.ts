import { LinkAttribution } from '@/analytics/link-attribution';
import { AppConfigHelper } from '@/config/app-config-helper';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { RegionService } from '@/config/region-service';
import { DeepLink } from '@/navigation/deep-link';
import { appScheme, prefixes } from '@/navigation/link-prefixes';
import { withoutPromotionQuery } from '@/navigation/parse-link';
import { firstUrl, isRepeated, onUrl } from '@/platform/incoming-urls';
import { NotificationService } from '@/platform/notifications';
import { currentStore, dispatch } from '@/store/current-store';
import { InboxActions } from '@/store/inbox/actions';

/** The one form in which links are followed and stored: scheme, market, path. */
export function toLink(path: string, market: string): string {
  const rest = withoutPromotionQuery(path);
  return rest.split('/')[0] === market ? `${appScheme}${rest}` : `${appScheme}${market}/${rest}`;
}

function receive(url: string, isOld = false): void {
  const prefix = prefixes.find((start) => url.startsWith(start));
  const arrived = prefix && url.slice(prefix.length);
  if (!arrived) return;
  const path = DeepLink.handleFacebookDeeplink(arrived) ?? arrived;
  // At the very first start no market is chosen yet.
  const link = toLink(path, currentStore.region() || RegionService.getRegion());
  // A partner earns from a visit for a limited time, which a reload must not renew. Nor does a payment that is cancelled
  // in another app, and tried again, end it.
  if (!isOld && !DeepLink.isReturn(link)) {
    LinkAttribution.omniTrafficSource(path);
    if (AppConfigHelper.isAvailableDomain(path)) LinkAttribution.collectUTM_ecid(path);
  }
  DeepLink.receive(link);
}

/** Tells the inbox that the shopper came by one of its messages. The market's configuration says whether it asks. */
async function reportImpression({ MSGID, msgId, msgid }: Record<string, unknown>): Promise<void> {
  const id = MSGID || msgId || msgid;
  if (!id) return;
  await BuConfigFlags.ensureBuConfigIsInitialized();
  if (BuConfigFlags.isEnablePushTracking() === true) {
    dispatch(InboxActions.postInboxUpdate([String(id)], 'IMPRESSION'));
  }
}

function openNotification(payload: Record<string, unknown>): void {
  reportImpression(payload);
  DeepLink.pushNotificationDeepLinkHandle(payload);
}

/** Follows the link that opened the app, and all later links and notifications. Returns the unsubscribe function. */
export function followIncomingLinks(): () => void {
  firstUrl().then((url) => url && receive(url, isRepeated()));
  const ends = [onUrl(receive), NotificationService.onOpened(openNotification)];
  return () => {
    for (const end of ends) end();
  };
}
