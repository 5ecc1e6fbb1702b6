import { type FocusEvent, useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { onEscape } from '@/ui/gestures/key-presses';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import type { ScreenFocusProps } from './ScreenFocus';

/**
 * Keeps a keyboard on the screen in front. Tab cannot reach a screen that is covered, though a part of it may be seen,
 * and whoever returns to it goes on at the control that they left it by.
 */
export function ScreenFocus({ onEscape: leave, children }: ScreenFocusProps) {
  const isInFront = useIsInFront();
  const view = useRef<View>(null);
  const left = useRef<HTMLElement>(undefined);
  useLayoutEffect(() => {
    const screen = view.current as unknown as HTMLElement;
    screen.inert = !isInFront;
    if (isInFront) left.current?.focus({ preventScroll: true });
  }, [isInFront]);
  useEffect(() => (leave && isInFront ? onEscape(leave) : undefined), [leave, isInFront]);

  const remember = ({ currentTarget, target }: FocusEvent<HTMLElement>) => {
    // The focus of its sheets arrives here, too.
    if (!currentTarget.contains(target)) return;
    // Only a keyboard's: a field would open that of a phone, and a press by hand needs no ring afterwards.
    const isByKey = target.matches(':focus-visible:not(input, textarea)');
    left.current = isByKey ? (target as HTMLElement) : undefined;
  };
  return (
    <View ref={view} onFocus={remember as never} style={styles.screen}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
