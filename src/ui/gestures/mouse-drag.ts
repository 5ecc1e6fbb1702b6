import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

export interface MouseDrag {
  isOff?: boolean;
  axis: 'x' | 'y';
  /** The snap position nearest to an offset. */
  snap?: (offset: number, direction: number) => number;
}

/** Phones scroll by themselves. See the twin of this file. */
export function useMouseDrag(_view: RefObject<ScrollView | null>, _drag: MouseDrag): void {}
