import { Platform } from 'react-native';

/** What a view does on keys, by their names: `{...keyPresses({ ArrowDown: next })}`. Phones have none. */
export function keyPresses(actions: Record<string, () => void>): object {
  if (Platform.OS !== 'web') return {};
  return {
    onKeyDown: (event: KeyboardEvent) => {
      const action = actions[event.key];
      if (!action) return;
      event.preventDefault();
      action();
    },
  };
}

/** Escape closes what lies over a screen in a browser, as the phone's way back does. Gives what ends it. */
export function onEscape(close: () => void): () => void {
  if (Platform.OS !== 'web') return () => undefined;
  const listen = (event: KeyboardEvent) => event.key === 'Escape' && close();
  window.addEventListener('keydown', listen);
  return () => window.removeEventListener('keydown', listen);
}
