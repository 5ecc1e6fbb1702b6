import * as Brightness from 'expo-brightness';
import { Platform } from 'react-native';

/**
 * Sets the screen to full brightness, for a scanner. Returns the function that restores it. If the brightness cannot be
 * read, nothing changes.
 */
export function raiseBrightness(): () => void {
  const raised = (async () => {
    const before = await Brightness.getBrightnessAsync();
    await Brightness.setBrightnessAsync(1);
    return before;
  })();
  // On Android a brightness set by the app would override the phone's slider from then on.
  const restore = (before: number) =>
    Platform.OS === 'android' ? Brightness.restoreSystemBrightnessAsync() : Brightness.setBrightnessAsync(before);
  const ignore = () => undefined;
  raised.catch(ignore);
  return () => void raised.then(restore).catch(ignore);
}
