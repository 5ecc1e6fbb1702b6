import { useEffect, useRef } from 'react';
import { BrowserBack } from '@/platform/browser-back';

/** For what lies over a screen: the browser's Back button closes it, as `onRequestClose` of a `Modal` does on a phone. */
export function useBrowserBack(close: () => void, isOpen = true): void {
  const latest = useRef(close);
  latest.current = close;
  useEffect(() => (isOpen ? BrowserBack.addLayer(() => latest.current()) : undefined), [isOpen]);
}
