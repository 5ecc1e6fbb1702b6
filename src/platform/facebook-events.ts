import { vendorRecord } from './vendor-record';

const add = (operation: string, ...values: unknown[]) => vendorRecord.add('socialEvents', operation, ...values);

export type SocialParameters = Record<string, string | number>;

/** The social network's app events. Its kit is not part of this build. */
export const facebookEvents = {
  initializeSDK: () => add('initializeSDK'),
  setAdvertiserTrackingEnabled: (enabled: boolean) => add('setAdvertiserTrackingEnabled', enabled),
  logEvent: (name: string, value: number, parameters: SocialParameters) => add('logEvent', name, value, parameters),
  logPurchase: (amount: number, currency: string, parameters: SocialParameters) =>
    add('logPurchase', amount, currency, parameters),
};
