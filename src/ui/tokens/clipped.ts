import { Platform, type ViewStyle } from 'react-native';

/** Clips for good: a browser would scroll merely hidden overflow to bring a focused link into view. */
export const clipped: ViewStyle = { overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden' };
