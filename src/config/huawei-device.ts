import { Platform } from 'react-native';
import { manufacturer } from '@/platform/device';
import { type HuaweiLocation, lastKnownLocation } from '@/platform/huawei-location';
import { APP_ENVIRONMENT } from './build/build-config';

/** Whether the app runs as the Huawei flavour on a Huawei phone, where Google's services are missing. */
export const HuaweiDevice = {
  isHuaweiDevice(): boolean {
    return (
      Platform.OS === 'android' &&
      (manufacturer() ?? '').toLowerCase() === 'huawei' &&
      APP_ENVIRONMENT.includes('huawei')
    );
  },

  /** The last known position; exactly one of the two callbacks runs. Ask for permission first. */
  async getLocation(onSuccess?: (location: HuaweiLocation) => void, onFailure?: () => void): Promise<void> {
    const location = await lastKnownLocation().catch(() => null);
    if (location) onSuccess?.(location);
    else onFailure?.();
  },
};
