import { useEffect } from 'react';
import { BackHandler, Platform } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import type { ScreenNavigation } from '@/navigation/routes';

/** The time for the second press, in milliseconds. */
const EXIT_WITHIN = 3000;

/** Two presses on Android's Back button close the app, where there is no page to go back to. */
export function useExitOnBack(navigation: ScreenNavigation): void {
  useEffect(() => {
    if (Platform.OS !== 'android') return undefined;
    let pressedAt = 0;
    const presses = BackHandler.addEventListener('hardwareBackPress', () => {
      if (navigation.canGoBack()) return false;
      if (Date.now() - pressedAt < EXIT_WITHIN) BackHandler.exitApp();
      else {
        pressedAt = Date.now();
        Toast.show(I18n.translate('android_close_app'));
      }
      return true;
    });
    return () => presses.remove();
  }, [navigation]);
}
