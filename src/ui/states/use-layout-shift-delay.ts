import { useEffect, useReducer, useRef } from 'react';

const MAX_DELAY = 2000;
/** For an empty place that is kept above content: it disturbs nobody. As long as a request may take. */
export const MAX_EMPTY_PLACE = 30_000;

/**
 * Whether to delay a page's content until a block above its controls has loaded: arriving later, the block would push
 * them away under the finger. It waits for the `limit` at most, and never hides content that was already shown.
 * `isReady` says whether the content itself has loaded.
 */
export function useLayoutShiftDelay(isComing: boolean, isReady = true, limit = MAX_DELAY): boolean {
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
    }, limit);
    return () => clearTimeout(timer);
  }, [isComing, isReady, limit]);
  return isReady && isComing && !isOver.current;
}
