import { Platform, type ViewStyle } from 'react-native';

/** Cuts off what sticks out, for good: a browser would scroll what is only hidden to bring a focused link into view. */
export const clipped: ViewStyle = { overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden' };
