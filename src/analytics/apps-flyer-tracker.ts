import type { Store } from 'redux';
import { vendorRecord } from '@/platform/vendor-record';
import type { RootState } from '@/store/root-reducer';

let store: Store<RootState> | undefined;

/** The attribution service: which campaign brought the shopper. */
export const AppsFlyerTracker = {
  initStore(appStore: Store<RootState>): void {
    store ??= appStore;
  },
  enableTrackingPermissionForAF(allowed: boolean): void {
    vendorRecord.add('attribution', 'allowTracking', allowed, store?.getState().store.region);
  },
};
