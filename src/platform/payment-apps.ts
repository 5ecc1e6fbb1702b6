import { Linking, Platform } from 'react-native';
import { paymentDoubles } from './payment-doubles';

/**
 * Whether an app handles this link. Phones only answer for the schemes and packages that app.config.js declares. A
 * browser cannot know, and shows the provider's web page instead.
 */
export async function canOpenPaymentApp(link: string): Promise<boolean> {
  const told = paymentDoubles()?.hasApps;
  if (told !== undefined) return told;
  return Platform.OS === 'web' || Linking.canOpenURL(link).catch(() => false);
}

/** The page of an app in the device's store. */
export const storeListing = (app: { appStoreId: number; androidPackage: string }): string =>
  Platform.OS === 'ios'
    ? `https://apps.apple.com/app/id${app.appStoreId}`
    : `https://play.google.com/store/apps/details?id=${app.androidPackage}`;
