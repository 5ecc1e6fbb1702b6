import { Platform } from 'react-native';
import { AppIcon } from '@/config/app-icon';
import { Permissions } from '@/flows/permissions';
import { store } from './store';

/** Android 10 and later close the app when its icon changes: there the change waits until nobody looks. */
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

/** A question of the phone or its settings only cover the app for a moment: it must not close under them. */
export function changeIconWhenLeaving(): void {
  if (Permissions.requestingPermission) return;
  const { currentIconKey } = store.getState().appData;
  if (currentIconKey && waits()) AppIcon.setAppIcon(currentIconKey);
}
