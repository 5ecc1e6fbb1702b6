import type { ReactNode } from 'react';

export interface ScreenFocusProps {
  /** Leaves a screen that lies over another. */
  onEscape?: () => void;
  children: ReactNode;
}

/** Phones keep their screens apart by themselves. See the twin of this file. */
export const ScreenFocus = ({ children }: ScreenFocusProps): ReactNode => children;
