import { Dimensions, Platform, StatusBar } from 'react-native';

/** In a wide browser window the app is shown in a phone-size frame; public/index.html uses the same width. */
const FRAME_WIDTH = 430;

const { width, height } = Dimensions.get('window');

/** The window size at the start. Lengths are scaled to it once; later changes are ignored. */
export const initialWindow = { width: Platform.OS === 'web' ? Math.min(width, FRAME_WIDTH) : width, height };

export const ScreenDimensions = {
  screenWidth: Math.round(initialWindow.width),
  screenHeight: Math.round(initialWindow.height),

  // No screen uses these yet.
  statusBarHeight: Platform.OS === 'android' ? (StatusBar.currentHeight ?? 0) : 0,
};
