import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { FacebookEventLog } from '@/analytics/facebook-event-log';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { currentStore, dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { sendViewSearchResultEventLog } from '../search-events';

/** The search key of the keyboard. */
export async function reportSubmitted(text: string): Promise<void> {
  FaEventLog.sendFAEventLog(FaEventName.BIG_DATA_ONLINE_SEARCH, {
    eventCategory: 'Interaction',
    eventAction: 'OnlineSearchEvent',
    eventLabel: `/search?text=${text}`,
    searchKeyword: text,
  });
  const advertisingId = await LocalStorage.getItem(StorageKey.CURRENT_ADVERTISING_ID);
  if (!advertisingId) return;
  const region = currentStore.region();
  dispatch(FormActions.submitTrackOmguk({ action: 'Search', ex2: 'SearchTerm', advertisingId, region }));
}

export function reportHotKeyword(name: string): void {
  FaEventLog.sendSearchEventLog(FaEventName.CLICK_SEARCH_SUGGESTION, name);
  AppsFlyerTracker.sendSearchEventLog(name);
  UxcamEvents.searchEvent(name);
}

export function reportSuggestionChosen(typed: string): void {
  FacebookEventLog.sendSearchEventLog(typed, 1);
  UxcamEvents.searchEvent(typed);
}

export function reportFound(text: string, products: unknown[], isSuggested: boolean): void {
  if (isSuggested) FaEventLog.sendSearchEventLog(FaEventName.CLICK_SEARCH_SUGGESTION, text);
  sendViewSearchResultEventLog(text);
  FacebookEventLog.sendSearchEventLog(text, 1, products);
  UxcamEvents.searchEvent(text);
}

export function reportNothingFound(text: string, isSpoken: boolean): void {
  FaEventLog.sendSearchEventLog(isSpoken ? FaEventName.VOICE_SEARCH_NO_RESULT : FaEventName.ZERO_SEARCH_RESULT, text);
  AppsFlyerTracker.sendSearchEventLog(text);
  UxcamEvents.searchEvent(text);
  InsiderTracker.setZeroSearchedCustomAttribute(text);
  FaEventLog.sendModifaceCustomEventLog(FaEventName.ZERO_SEARCH_PAGE_VISITED, { keyword: text });
  FacebookEventLog.sendSearchEventLog(text, 0, []);
}
