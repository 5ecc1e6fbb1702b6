import { FaEventLog } from '@/analytics/fa-event-log';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { StaticContentLookup } from '@/config/language/static-content-lookup';
import { DeepLink } from '@/navigation/deep-link';
import { currentStore } from '@/store/current-store';
import type { PressRecord } from './module-props';

/** Links that are reported to the CRM service, by the static content that contains them. */
const reportedLinks = {
  homepage_live_chat_icon: InsiderStringKey.homepageLiveChat,
  homepage_store_locator_icon: InsiderStringKey.homepageStoreLocator,
};

function report(eventName: string, link: string, { path = '', id, index }: PressRecord): void {
  const parameters = { item_path: path, item_id: id ?? '', position: index ?? '' };
  for (const [content, event] of Object.entries(reportedLinks)) {
    if (StaticContentLookup.find(content) === link) InsiderTracker.sendEvent(event);
  }
  if (path.includes('Vaz2Uz')) {
    const event = 'vaz2uz_click_on_menu';
    FaEventLog.sendFAEventLog(event, { ...parameters, eventCategory: 'Interaction', eventAction: 'click_on_menu' });
  } else FaEventLog.sendFAEventLog(eventName, parameters);
}

/** Reports the press on an item of a module and opens the item's link. */
export function followPress(press: PressRecord, isFromHomePage: boolean): void {
  const { path, id, bu, title, eventName } = press;
  if (!path) return;
  const link = DeepLink.combineToDeeplink({ bu: bu || currentStore.region(), path, id });
  if (eventName) report(eventName, link, press);
  DeepLink.follow(link, { title, isFromHomePage });
}
