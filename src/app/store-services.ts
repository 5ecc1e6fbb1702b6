import type { Store } from 'redux';
import { AlertEvents } from '@/alerts/alert-events';
import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { FaTracker } from '@/analytics/fa-tracker';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { AppConfigHelper } from '@/config/app-config-helper';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { StaticContentLookup } from '@/config/language/static-content-lookup';
import { RegionService } from '@/config/region-service';
import { RequestLog } from '@/features/debug';
import { CategoryDeepLink } from '@/navigation/category-deep-link';
import { DeepLink } from '@/navigation/deep-link';
import { initFeatures } from '@/navigation/features';
import { LogResponseHandler } from '@/network/log-response-handler';
import { QueueItGate } from '@/network/queue-it-gate';
import { TokenRefresh } from '@/network/token-refresh';
import { connectTrackers } from '@/services/trackers';
import { MemberSession } from '@/session/member-session';
import { TokenCrypto } from '@/session/token-crypto';
import type { RootState } from '@/store/root-reducer';

/**
 * Starts the services outside React. Each keeps the store as the `currentStore`, so that it also works alone, as in its
 * tests. A new service needs no such method: it reads the `currentStore`.
 */
export function initStoreServices(store: Store<RootState>): void {
  InsiderTracker.initStore(store);
  MemberSession.initStore(store);
  AlertEvents.reportTo(UxcamEvents.messagePopupEvent);
  FaTracker.init(store);
  CategoryDeepLink.initStore(store);
  TokenRefresh.init(store);
  AppConfigHelper.initStore(store);
  QueueItGate.initStore(store);
  BuConfigFlags.init(store);
  RegionService.initStore(store);
  DeepLink.deepLinkInitStore(store);
  StaticContentLookup.initStore(store);
  TokenCrypto.initStore(store);
  initFeatures();
  AppsFlyerTracker.initStore(store);
  connectTrackers();
  RequestLog.readFrom(LogResponseHandler);
  FaTracker.setUserProperties();
}
