import { vendorRecord } from './vendor-record';

type Value = boolean | number | string;

const values: Record<string, Value> = {};

/**
 * Values that are set for all installed apps at once. The service's kit is not part of this build, so the defaults
 * apply.
 */
export const remoteConfig = {
  setDefaults: (defaults: Record<string, Value>): void => {
    Object.assign(values, defaults);
  },
  async fetchAndActivate(): Promise<void> {
    vendorRecord.add('remoteConfig', 'fetchAndActivate');
  },
  getBoolean: (key: string): boolean => ['true', '1'].includes(String(values[key])),
  getString: (key: string): string => String(values[key] ?? ''),
  getNumber: (key: string): number => Number(values[key]) || 0,
};
