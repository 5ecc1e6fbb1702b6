import * as Brightness from 'expo-brightness';
import { Platform } from 'react-native';

/** Turns the screen up fully, for a scanner. Returns what turns it back. A screen that cannot be read is left alone. */
export function raiseBrightness(): () => void {
  const raised = (async () => {
    const before = await Brightness.getBrightnessAsync();
    await Brightness.setBrightnessAsync(1);
    return before;
  })();
  // On Android a value of the app's own would shut out the phone's slider from then on.
  const restore = (before: number) =>
    Platform.OS === 'android' ? Brightness.restoreSystemBrightnessAsync() : Brightness.setBrightnessAsync(before);
  const ignore = () => undefined;
  raised.catch(ignore);
  return () => void raised.then(restore).catch(ignore);
}
