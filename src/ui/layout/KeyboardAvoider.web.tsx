import { useSyncExternalStore } from 'react';
import { View, type ViewProps } from 'react-native';

/** On phones the keyboard covers the page, and only the visual viewport shrinks. Zooming shrinks it too. */
function measure(): number {
  const viewport = window.visualViewport;
  if (!viewport || viewport.scale > 1.01) return 0;
  return Math.max(0, Math.floor(window.innerHeight - viewport.height - viewport.offsetTop));
}

// Measured when it changes, not when a page renders: the browser would have to lay the page out for it each time.
let covered = measure();
const listeners = new Set<() => void>();
function update(): void {
  covered = measure();
  for (const listener of listeners) listener();
}
window.visualViewport?.addEventListener('resize', update);
window.visualViewport?.addEventListener('scroll', update);

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** A view that ends above the keyboard. */
export function KeyboardAvoider({ style, ...others }: ViewProps) {
  const paddingBottom = useSyncExternalStore(subscribe, () => covered);
  return <View {...others} style={[style, { paddingBottom }]} />;
}
