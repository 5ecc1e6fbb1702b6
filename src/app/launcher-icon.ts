import { AppState, Platform } from 'react-native';
import { AppIcon } from '@/config/app-icon';
import { Permissions } from '@/flows/permissions';
import { Interruptions } from '@/navigation/interruptions';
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

/**
 * Ends the app, so it waits until it is left from the home: elsewhere the shopper may be in the bank's app, the mail with
 * the code or the photos, and comes back. A system dialog or the settings cover the app only for a moment, too.
 */
export function changeIconWhenLeaving(): void {
  const isBack = AppState.currentState === 'active';
  if (isBack || Permissions.requestingPermission || !Interruptions.areWelcome('Home')) return;
  const { currentIconKey } = store.getState().appData;
  if (currentIconKey && waits()) AppIcon.setAppIcon(currentIconKey);
}
