export {
  /** Drags and swipes are recognised only inside this view: the app is wrapped in one, and so is each `Modal`. */
  GestureHandlerRootView as GestureRoot,
  /** For controls inside a sheet or over a native view, where Android would send the press to the sheet. */
  Pressable as GesturePressable,
} from 'react-native-gesture-handler';
