import { vendorRecord } from './vendor-record';

const add = (operation: string, ...values: unknown[]) => vendorRecord.add('attribution', operation, ...values);

interface Options {
  isDebug: boolean;
  devKey: string;
  appId: string;
  onDeepLinkListener: boolean;
  /** Seconds to wait for the answer to the tracking question of iOS. */
  timeToWaitForATTUserAuthorization: number;
}

/** The attribution service. Its kit is not part of this build. */
export const appsFlyer = {
  initSdk({ devKey: _, ...options }: Options, onSuccess: () => void, _onError: (error: unknown) => void): void {
    add('initSdk', options);
    onSuccess();
  },
  startSdk: () => add('startSdk'),
  setCollectIMEI: (allowed: boolean) => add('setCollectIMEI', allowed),
  setCollectAndroidID: (allowed: boolean) => add('setCollectAndroidID', allowed),
  disableAdvertisingIdentifier: (disabled: boolean) => add('disableAdvertisingIdentifier', disabled),
  setCustomerUserId: (id: string) => add('setCustomerUserId', id),
  logEvent: (name: string, values: Record<string, unknown>) => add('logEvent', name, values),
};
