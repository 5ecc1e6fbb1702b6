import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, Platform, type View } from 'react-native';
import { SystemBack } from '@/platform/system-back';
import { onEscape } from '../gestures/key-presses';

/**
 * Moves a browser's focus to the last button of a dialog, and lets Tab go round among its buttons. Escape works like the
 * Back button. Phones announce the `text`.
 */
export function useFocusTrap(dialog: RefObject<View | null>, text: string): void {
  useEffect(() => {
    // To a phone the dialog is an ordinary view: its screen reader would not notice that it has opened.
    if (Platform.OS !== 'web') AccessibilityInfo.announceForAccessibility(text);
  }, [text]);

  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const buttons = () => [...(dialog.current as unknown as HTMLElement).querySelectorAll('button')];
    const goRound = (event: KeyboardEvent) => {
      if (event.key !== 'Tab') return;
      event.preventDefault();
      const all = buttons();
      const now = all.indexOf(document.activeElement as HTMLButtonElement);
      all.at((now + (event.shiftKey ? -1 : 1)) % all.length)?.focus();
    };
    buttons().at(-1)?.focus();
    const endEscape = onEscape(SystemBack.closeTopLayer);
    window.addEventListener('keydown', goRound, true);
    return () => {
      endEscape();
      window.removeEventListener('keydown', goRound, true);
    };
  }, [dialog]);
}
