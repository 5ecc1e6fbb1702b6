import { Dialogs } from '@/alerts/dialogs';
import { InAppUpdate } from '@/platform/in-app-update';
import { openAddress } from '@/platform/open-address';

/** Where the new version is, and whether Android may fetch it without leaving the app. */
export interface UpdateSource {
  url?: string;
  isEnableInAppUpdate?: string | boolean;
}

/** Android's in-app update, or the app's page in the store. */
export async function updateApp({ url, isEnableInAppUpdate }: UpdateSource): Promise<void> {
  const isInApp = isEnableInAppUpdate === 'true';
  if (isInApp && (await InAppUpdate.checkUpdate())) return;
  if (url) await openAddress(url);
  else if (isInApp) Dialogs.showApiError('AOS_IN_APP_UPDATE_FAIL');
}
