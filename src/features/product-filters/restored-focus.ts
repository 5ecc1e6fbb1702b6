import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

interface KeptFocus {
  ref?: RefObject<ScrollView | null>;
  noteFocus(): void;
}

/** A phone's screen reader keeps its position by itself. */
export const useRestoredFocus = (_version: number): KeptFocus => ({ noteFocus: () => undefined });
