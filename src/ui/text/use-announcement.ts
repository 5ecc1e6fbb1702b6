import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Makes VoiceOver read a text when it appears, and again for each new `occasion`: iOS has no live regions. */
export function useAnnouncement(text: string | undefined, occasion: unknown = text): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same text may come twice
  useEffect(() => {
    if (text && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text);
  }, [text, occasion]);
}
