import * as Application from 'expo-application';
import { getAdvertisingId } from 'expo-tracking-transparency';
import { Platform } from 'react-native';

/** The ids of this installation for advertising partners. */
export const InstallIdentity = {
  advertisingId: async (): Promise<string | null> => getAdvertisingId(),
  /** The id that all apps of this shop share on the phone. */
  vendorKey: async (): Promise<string | null> =>
    Platform.OS === 'ios' ? Application.getIosIdForVendorAsync() : Application.getAndroidId(),
};
