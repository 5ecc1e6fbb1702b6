import { useEffect, useRef } from 'react';
import type { useDragEnd as onPhones } from './drag-end';

/** A row that has not moved for this many milliseconds has been released. */
const SETTLE_DELAY = 150;

/**
 * A browser has no drag events for it, and a wheel or a key moves the row as well: here the drag ends when the row
 * stops.
 */
export const useDragEnd: typeof onPhones = (row, tell) => {
  const latest = useRef(tell);
  latest.current = tell;
  useEffect(() => {
    const node = row.current?.getScrollableNode() as HTMLElement | undefined;
    if (!node) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(() => latest.current?.(node.scrollLeft), SETTLE_DELAY);
    };
    node.addEventListener('scroll', wait, { passive: true });
    return () => {
      clearTimeout(timer);
      node.removeEventListener('scroll', wait);
    };
  }, [row]);
  return {};
};
