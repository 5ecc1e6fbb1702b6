import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, Platform, type View } from 'react-native';
import { SystemBack } from '@/platform/system-back';
import { onEscape } from '../gestures/key-presses';

/**
 * Traps a browser's focus among the buttons of a dialog, starting at the last one, and restores it afterwards.
 * Otherwise Enter would press the control that opened the dialog again, and Tab would reach the screen below. Escape
 * works like the Back button. Phones announce the `text`.
 */
export function useFocusTrap(dialog: RefObject<View | null>, text: string): void {
  useEffect(() => {
    // To a phone the dialog is an ordinary view: its screen reader would not notice that it has opened.
    if (Platform.OS !== 'web') AccessibilityInfo.announceForAccessibility(text);
  }, [text]);

  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const buttons = () => [...(dialog.current as unknown as HTMLElement).querySelectorAll('button')];
    const opener = document.activeElement as HTMLElement | null;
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
      opener?.focus({ preventScroll: true });
    };
  }, [dialog]);
}
