import { useSyncExternalStore } from 'react';
import { View, type ViewProps } from 'react-native';

function subscribe(onChange: () => void): () => void {
  window.visualViewport?.addEventListener('resize', onChange);
  window.visualViewport?.addEventListener('scroll', onChange);
  return () => {
    window.visualViewport?.removeEventListener('resize', onChange);
    window.visualViewport?.removeEventListener('scroll', onChange);
  };
}

/** On phones the keyboard covers the page, and only the visual viewport shrinks. Zooming shrinks it too. */
function coveredHeight(): number {
  const viewport = window.visualViewport;
  if (!viewport || viewport.scale > 1.01) return 0;
  return Math.max(0, Math.floor(window.innerHeight - viewport.height - viewport.offsetTop));
}

/** A view that ends above the keyboard. */
export function KeyboardAvoider({ style, ...others }: ViewProps) {
  const paddingBottom = useSyncExternalStore(subscribe, coveredHeight);
  return <View {...others} style={[style, { paddingBottom }]} />;
}
