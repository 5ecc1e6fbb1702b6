import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { DeepLink } from '@/navigation/deep-link';
import type { PageComponentEntry } from '@/records/page-component';

/** Follows the link of an entry or a section, if it has one. */
export function openEntry({ landingTarget, title = '' }: Pick<PageComponentEntry, 'landingTarget' | 'title'>): void {
  if (landingTarget) DeepLink.follow(landingTarget, { title });
}

export function pressBanner(entry: PageComponentEntry): void {
  FaEventLog.sendFAEventLog(FaEventName.DISCOVER_BANNER, { banner_id: entry.id, banner_name: entry.title });
  openEntry(entry);
}

export function pressItem(entry: PageComponentEntry): void {
  FaEventLog.sendFAEventLog(FaEventName.DISCOVERY_ITEM_CLICK, { item_path: entry.landingTarget });
  openEntry(entry);
}

/** The beauty tools count how they were opened. */
export function pressQuickLink(entry: PageComponentEntry): void {
  const { id, title, landingTarget } = entry;
  FaEventLog.sendFAEventLog(FaEventName.DISCOVER_ICON, { icon_id: id, icon_name: title });
  if (landingTarget?.includes('SKIN_ANALYZER')) FaEventLog.sendModifaceTotalCountFAEvent('Discovery Quicklink');
  if (landingTarget?.includes('TINTLY')) {
    FaEventLog.sendFAEventLog('AR_landing', { eventLabel: 'Discovery' });
    FaEventLog.sendFAEventLog('AR_start');
  }
  pressItem(entry);
}
