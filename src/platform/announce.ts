import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say what others see at a glance. A text that appears under `aria-live` or an alert needs none. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
