import { Dialogs } from '@/alerts/dialogs';
import { InAppUpdate } from '@/platform/in-app-update';
import { openAddress } from '@/platform/open-address';

/** Where the new version is, and whether Android may fetch it without leaving the app. */
export interface UpdateSource {
  url?: string;
  isEnableInAppUpdate?: string | boolean;
}

/** Android's in-app update failed: open the app's page in the store instead. */
export function updateThroughStore({ url }: UpdateSource): void {
  if (url) openAddress(url);
  else Dialogs.showApiError('AOS_IN_APP_UPDATE_FAIL');
}

export async function updateApp({ url, isEnableInAppUpdate }: UpdateSource): Promise<void> {
  const hasStarted = isEnableInAppUpdate === 'true' && (await InAppUpdate.checkUpdate());
  if (!hasStarted && url) await openAddress(url);
}
