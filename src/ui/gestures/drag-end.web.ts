import { useEffect, useRef } from 'react';
import type { useDragEnd as onPhones } from './drag-end';

/** A row that has not moved for so many milliseconds has been let go. */
const REST = 150;

/** A browser tells of no drags, and a wheel or a key moves the row as well: here it counts when the row comes to rest. */
export const useDragEnd: typeof onPhones = (row, tell) => {
  const latest = useRef(tell);
  latest.current = tell;
  useEffect(() => {
    const node = row.current?.getScrollableNode() as HTMLElement | undefined;
    if (!node) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(() => latest.current?.(node.scrollLeft), REST);
    };
    node.addEventListener('scroll', wait, { passive: true });
    return () => {
      clearTimeout(timer);
      node.removeEventListener('scroll', wait);
    };
  }, [row]);
  return {};
};
