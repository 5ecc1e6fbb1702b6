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
