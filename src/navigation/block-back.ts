import { BackHandler, Platform } from 'react-native';
import { NavigationService } from './navigation-service';

interface Screen {
  isFocused(): boolean;
  setOptions(options: { gestureEnabled: boolean }): void;
}

/** Keeps the shopper on a screen that only its own buttons may leave. Returns what lets them go again. */
export function blockBack(navigation: Screen): () => void {
  navigation.setOptions({ gestureEnabled: false });
  if (Platform.OS === 'web') return () => undefined;
  // A page that the screen has opened over itself can be left as usual.
  const listener = BackHandler.addEventListener('hardwareBackPress', () => navigation.isFocused());
  return () => listener.remove();
}

/** For the browser's Back button, which the navigator knows nothing of. Answers whether the shopper went back. */
export function goBackUnlessBlocked(): boolean {
  const options: { gestureEnabled?: boolean } = NavigationService.navigationRef.current?.getCurrentOptions() ?? {};
  if (options.gestureEnabled === false) return false;
  NavigationService.goBack();
  return true;
}
