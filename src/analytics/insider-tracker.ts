import type { Store } from 'redux';
import { I18n } from '@/config/i18n';
import { vendorRecord } from '@/platform/vendor-record';
import type { RootState } from '@/store/root-reducer';

const ask = (operation: string, ...values: unknown[]) => vendorRecord.add('crm', operation, ...values);

let store: Store<RootState> | undefined;
let started = false;

export const InsiderStringKey = {
  menuBarCategoryExplore: 'menu_bar_category_explore',
} as const;

/** The CRM service that sends shoppers messages and recommendations. */
export const InsiderTracker = {
  initStore(appStore: Store<RootState>): void {
    store ??= appStore;
  },
  initInsider(): void {
    started = true;
    ask('start');
  },
  getInsiderIsInit: () => started,
  setGDPRConsent: (consent: boolean) => ask('setGDPRConsent', consent),
  sendEvent: (name: string, parameters: Record<string, unknown> = {}) => ask('event', name, parameters),
  setMemberProfileCustomAttribute: () => ask('setAttribute', 'region', store?.getState().store.region ?? ''),
  setupInsiderPushOption: (granted: boolean) => ask('setPushOptin', granted),
  startTrackingGeofence: () => ask('startTrackingGeofence'),
  setLanguage: () => ask('setLanguage', I18n.getStoreISOLang()),
};
