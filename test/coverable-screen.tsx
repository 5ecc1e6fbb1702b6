import { NavigationContext } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** A screen for a component: `tell('blur')` covers it, `tell('focus')` brings it back to the front. */
export function coverableScreen() {
  type Event = 'focus' | 'blur';
  const listeners = new Set<{ event: Event; listener: () => void }>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    canGoBack: () => false,
    addListener(event: Event, listener: () => void) {
      const added = { event, listener };
      listeners.add(added);
      return () => void listeners.delete(added);
    },
  };
  const tell = (event: Event) => {
    isFocused = event === 'focus';
    for (const one of [...listeners]) if (one.event === event) one.listener();
  };
  const inScreen = (component: ReactNode) => (
    <NavigationContext value={navigation as never}>{component}</NavigationContext>
  );
  return { navigation, tell, inScreen };
}
