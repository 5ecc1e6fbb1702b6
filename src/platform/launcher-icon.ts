import { vendorRecord } from './vendor-record';

/** The native module that changes the icon on the phone's home screen. It is not part of this build. */
export const DynamicIcon = {
  setAppIcon: (key: string) => vendorRecord.add('launcherIcon', 'setAppIcon', key),
  androidDisableAllIcon: (keys: string[]) => vendorRecord.add('launcherIcon', 'androidDisableAllIcon', keys),
};
