import { useEffect, useReducer, useRef } from 'react';

const MAX_DELAY = 2000;

/**
 * Whether to delay a page's content until a block above its controls has loaded: arriving later, the block would push
 * them away under the finger. It waits two seconds at most, and never hides content that was already shown. `isReady`
 * says whether the content itself has loaded.
 */
export function useLayoutShiftDelay(isComing: boolean, isReady = true): boolean {
  const isOver = useRef(false);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    if (!isReady || isOver.current) return;
    const end = () => {
      isOver.current = true;
    };
    if (!isComing) return end();
    const timer = setTimeout(() => {
      end();
      redraw();
    }, MAX_DELAY);
    return () => clearTimeout(timer);
  }, [isComing, isReady]);
  return isReady && isComing && !isOver.current;
}
