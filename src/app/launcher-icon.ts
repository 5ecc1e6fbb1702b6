import { Platform } from 'react-native';
import { AppIcon } from '@/config/app-icon';
import { Permissions } from '@/flows/permissions';
import { store } from './store';

/** Android 10 and later kill the app when its icon changes, so the change waits until the app is in the background. */
const waits = () => Platform.OS === 'android' && AppIcon.isSDK29Above();

/** Changes the icon as soon as the middleware names another one. */
export function followIconList(): () => void {
  let last: string | undefined;
  return store.subscribe(() => {
    const { currentIconKey } = store.getState().appData;
    if (!currentIconKey || currentIconKey === last) return;
    last = currentIconKey;
    if (!waits()) AppIcon.setAppIcon(currentIconKey);
  });
}

/** A system dialog or the settings cover the app only for a moment: it must not be closed under them. */
export function changeIconWhenLeaving(): void {
  if (Permissions.requestingPermission) return;
  const { currentIconKey } = store.getState().appData;
  if (currentIconKey && waits()) AppIcon.setAppIcon(currentIconKey);
}
