import * as Application from 'expo-application';
import { getAdvertisingId } from 'expo-tracking-transparency';
import { Platform } from 'react-native';

/** What advertising partners know this installation by. */
export const InstallIdentity = {
  advertisingId: async (): Promise<string | null> => getAdvertisingId(),
  /** The id that all apps of this shop have on the phone. */
  vendorKey: async (): Promise<string | null> =>
    Platform.OS === 'ios' ? Application.getIosIdForVendorAsync() : Application.getAndroidId(),
};
