/** Drags and swipes are recognised only inside this view: the app stands in one, and so does each `Modal`. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
