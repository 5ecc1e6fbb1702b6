import { Dimensions, Platform, StatusBar } from 'react-native';

/** In a wide browser window the app is shown in a phone-size frame; public/index.html uses the same width. */
const FRAME_WIDTH = 430;

const { width, height } = Dimensions.get('window');

/** The window size at the start. Lengths are scaled to it once; later changes are ignored. */
export const startWindow = { width: Platform.OS === 'web' ? Math.min(width, FRAME_WIDTH) : width, height };

export const ScreenDimensions = {
  screenWidth: Math.round(startWindow.width),
  screenHeight: Math.round(startWindow.height),
  statusBarHeight: Platform.OS === 'android' ? (StatusBar.currentHeight ?? 0) : 0,
};
