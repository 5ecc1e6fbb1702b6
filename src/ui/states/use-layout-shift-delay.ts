import { useEffect, useReducer, useRef, useState } from 'react';

const MAX_DELAY = 2000;
/** As long as a request may take: for an empty place, which disturbs nobody, or while there is nothing to press yet. */
export const MAX_REQUEST = 30_000;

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

/**
 * Whether a block was still missing when the page's content was shown. Above controls it may then only fill a place that
 * was kept for it: otherwise the page shows it last, or not at all. Once the page loads anew, behind its placeholder, the
 * block gets another chance.
 */
export function useIsLate(isMissing: boolean, isShown: boolean): boolean {
  const [known, setKnown] = useState<boolean>();
  const isLate = isShown ? (known ?? isMissing) : undefined;
  if (isLate !== known) setKnown(isLate);
  return isLate ?? false;
}
