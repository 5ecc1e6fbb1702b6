import { useRef } from 'react';
import { indexOfPrefix } from './option-search';

/** After a pause of this length the next letter starts a new word. */
const TYPING_PAUSE = 800;
const PAGE = 5;

export type KeyPress = Pick<KeyboardEvent, 'key' | 'ctrlKey' | 'metaKey' | 'altKey' | 'preventDefault'>;

export const isCharacter = ({ key, ctrlKey, metaKey, altKey }: KeyPress) =>
  key.length === 1 && !ctrlKey && !metaKey && !altKey;

/** Keyboard support for a list of choices in a browser: arrows, pages, both ends, type-ahead, and Enter to choose. */
export function useListKeys(texts: string[], index: number, onMove: (index: number) => void, onTake: () => void) {
  const typed = useRef({ text: '', at: 0 });
  const last = texts.length - 1;
  const targets: Record<string, number> = {
    ArrowDown: index + 1,
    ArrowUp: index - 1,
    PageDown: index + PAGE,
    PageUp: index - PAGE,
    Home: 0,
    End: last,
  };

  return (event: KeyPress) => {
    const target = targets[event.key];
    const word = Date.now() - typed.current.at < TYPING_PAUSE ? typed.current.text : '';
    if (target !== undefined) {
      onMove(Math.max(0, Math.min(last, target)));
    } else if (event.key === 'Enter' || (event.key === ' ' && !word)) {
      onTake();
    } else if (isCharacter(event)) {
      typed.current = { text: word + event.key, at: Date.now() };
      const found = indexOfPrefix(texts, typed.current.text);
      if (found >= 0) onMove(found);
    } else {
      return;
    }
    event.preventDefault();
  };
}
