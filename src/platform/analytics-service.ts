import { vendorRecord } from './vendor-record';

export type EventParameters = Record<string, unknown>;

/** The analytics service of the phone's own store: events by name with a record of parameters. */
function analytics(service: string) {
  return {
    setCollectionEnabled: (enabled: boolean) => vendorRecord.add(service, 'setCollectionEnabled', enabled),
    setUserId: (id: string) => vendorRecord.add(service, 'setUserId', id),
    setUserProperties: (properties: Record<string, string>) =>
      vendorRecord.add(service, 'setUserProperties', properties),
    async logEvent(name: string, parameters: EventParameters): Promise<void> {
      vendorRecord.add(service, 'logEvent', name, parameters);
    },
  };
}

export const firebaseAnalytics = analytics('analytics');
export const huaweiAnalytics = analytics('huaweiAnalytics');
