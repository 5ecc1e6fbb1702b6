import { Platform } from 'react-native';

/** Key handlers of a view, by the names of the keys: `{...keyPresses({ ArrowDown: next })}`. Phones have none. */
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

/** A browser only presses real buttons and links by itself. These are the usual keys of other roles. */
const pressingKeys: Record<string, string> = { link: 'Enter', checkbox: ' ', radio: ' ', switch: ' ', tab: ' ' };

/** Lets the keyboard press a view with that role. Keys for a control inside it are left to that control. */
export function pressByKey<Event>(role: string | undefined, onPress?: ((event: Event) => void) | null): object {
  const key = pressingKeys[role ?? ''];
  if (Platform.OS !== 'web' || !key || !onPress) return {};
  return {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== key || event.target !== event.currentTarget) return;
      event.preventDefault();
      if (!event.repeat) onPress(event as Event);
    },
  };
}

let closers: { close: () => void }[] = [];

function closeTop({ key }: KeyboardEvent): void {
  if (key === 'Escape') closers.at(-1)?.close();
}

/**
 * Makes Escape close an overlay in a browser, only the topmost one at a time. An open `Modal` handles the key first and
 * stops the event; it listens to `keyup`, so this must too. Returns the function that removes the listener.
 */
export function onEscape(close: () => void): () => void {
  if (Platform.OS !== 'web') return () => undefined;
  const closer = { close };
  closers.push(closer);
  window.addEventListener('keyup', closeTop);
  return () => {
    closers = closers.filter((other) => other !== closer);
  };
}

/** For a control that shows the keyboard's focus itself: removes the browser's outline. */
export const noFocusOutline: object = Platform.OS === 'web' ? { dataSet: { ownFocus: true } } : {};
