/** Drags and swipes are recognised only inside this view: the app stands in one, and so does each `Modal`. */
/** For controls inside a sheet or over a native view, where Android would give the press to the sheet. */
export { GestureHandlerRootView as GestureRoot, Pressable as GesturePressable } from 'react-native-gesture-handler';
