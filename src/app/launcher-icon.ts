import { Platform } from 'react-native';
import { AppIcon } from '@/config/app-icon';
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

export function changeIconWhenLeaving(): void {
  const { currentIconKey } = store.getState().appData;
  if (currentIconKey && waits()) AppIcon.setAppIcon(currentIconKey);
}
