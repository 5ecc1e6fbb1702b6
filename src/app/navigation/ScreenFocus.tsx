import type { ReactNode } from 'react';

export interface ScreenFocusProps {
  /** Closes an overlay screen. */
  onEscape?: () => void;
  children: ReactNode;
}

/** Phones manage the focus of their screens themselves. The twin of this file does it in a browser. */
export const ScreenFocus = ({ children }: ScreenFocusProps): ReactNode => children;
