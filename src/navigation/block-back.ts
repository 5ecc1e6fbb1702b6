import { BackHandler, Platform } from 'react-native';
import { NavigationService } from './navigation-service';

export interface BlockableScreen {
  isFocused(): boolean;
  setOptions(options: { gestureEnabled: boolean }): void;
}

const browserListeners = new Set<() => void>();

/**
 * Keeps the shopper on a screen that only its own buttons may leave. `onBack` is called for the Back button of Android
 * or the browser, so that the screen can ask first. Returns the function that unblocks it.
 */
export function blockBack(navigation: BlockableScreen, onBack?: () => void): () => void {
  navigation.setOptions({ gestureEnabled: false });
  const handleBack = () => {
    // A page that the screen has opened over itself can be left as usual.
    if (!navigation.isFocused()) return false;
    onBack?.();
    return true;
  };
  const listener = Platform.OS === 'web' ? undefined : BackHandler.addEventListener('hardwareBackPress', handleBack);
  if (!listener) browserListeners.add(handleBack);
  return () => {
    listener?.remove();
    browserListeners.delete(handleBack);
    navigation.setOptions({ gestureEnabled: true });
  };
}

/** For the browser's Back button, which the navigator does not handle. Returns whether the shopper went back. */
export function goBackUnlessBlocked(): boolean {
  const options: { gestureEnabled?: boolean } = NavigationService.navigationRef.current?.getCurrentOptions() ?? {};
  if (options.gestureEnabled === false) {
    for (const listener of browserListeners) listener();
    return false;
  }
  NavigationService.goBack();
  return true;
}
