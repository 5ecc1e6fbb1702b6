import { BackHandler, Platform } from 'react-native';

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
