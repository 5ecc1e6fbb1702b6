import { Platform, type ViewStyle } from 'react-native';

/** Keeps the colours that are a view's meaning: a browser may replace all others by those that its user has chosen. */
export const ownColours = (Platform.OS === 'web' ? { forcedColorAdjust: 'none' } : {}) as ViewStyle;
