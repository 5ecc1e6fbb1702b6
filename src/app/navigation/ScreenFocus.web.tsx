import { type FocusEvent, useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { onEscape } from '@/ui/gestures/key-presses';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import type { ScreenFocusProps } from './ScreenFocus';

/**
 * Keeps the keyboard focus on the screen in front. A covered screen is inert, even where it is still visible, and gets
 * its focus back when the shopper returns to it.
 */
export function ScreenFocus({ onEscape: leave, children }: ScreenFocusProps) {
  const isInFront = useIsInFront();
  const view = useRef<View>(null);
  const lastFocused = useRef<HTMLElement>(undefined);
  useLayoutEffect(() => {
    const screen = view.current as unknown as HTMLElement;
    screen.inert = !isInFront;
    // An alert that opened meanwhile keeps the focus.
    if (isInFront && document.activeElement === document.body) lastFocused.current?.focus({ preventScroll: true });
  }, [isInFront]);
  useEffect(() => (leave && isInFront ? onEscape(leave) : undefined), [leave, isInFront]);

  const remember = ({ currentTarget, target }: FocusEvent<HTMLElement>) => {
    // React also bubbles the focus events of the screen's sheets, which are elsewhere in the document.
    if (!currentTarget.contains(target)) return;
    // Only keyboard focus is restored: focusing a field would open a phone's on-screen keyboard.
    const isByKey = target.matches(':focus-visible:not(input, textarea)');
    lastFocused.current = isByKey ? (target as HTMLElement) : undefined;
  };
  return (
    <View ref={view} onFocus={remember as never} style={styles.screen}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
