import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, Platform, type View } from 'react-native';
import { SystemBack } from '@/platform/system-back';
import { onEscape } from '../gestures/key-presses';

/**
 * Keeps a browser's keyboard among the buttons of a dialog, starting at its last one, and gives it back afterwards.
 * Otherwise Enter would press once more what opened the dialog, and Tab would reach the screen below. Escape does what
 * going back does.
 */
export function useHeldFocus(dialog: RefObject<View | null>, text: string): void {
  useEffect(() => {
    // On a phone it is a view like any other, and screen readers would not notice that it has come.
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
