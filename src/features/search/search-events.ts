import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { UxcamEvents } from '@/analytics/uxcam-events';

export const reportSearchOpened = () => InsiderTracker.sendEvent(InsiderStringKey.searchPageView, null);

export const reportResultPage = (eventLabel: string) =>
  FaEventLog.sendFAEventLog(FaEventName.SCREEN_VIEW, { page: FaEventName.SEARCH_RESUlT_PAGE, eventLabel });

/** The results for a text are visible, for either kind of search. */
export function sendViewSearchResultEventLog(text: string): void {
  FaEventLog.sendSearchEventLog(FaEventName.SEARCH_TERM, text);
  reportResultPage(text);
  FaEventLog.sendSearchEventLog(FaEventName.VIEW_SEARCH_RESULT, text);
  AppsFlyerTracker.sendSearchEventLog(text);
  UxcamEvents.searchEvent(text);
}
