import { useEffect, useState } from 'react';

/** Nobody should wait longer for something that only keeps the page from moving. */
const PATIENCE = 2000;

/**
 * Whether to hold a page's content back, because a block high up on it is still coming: what arrives above a control
 * moves it away under the finger. It does so once, and for a short while: the content is worth showing without the block.
 */
export function usePatience(isComing: boolean): boolean {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    if (!isComing) return;
    const end = setTimeout(() => setOver(true), PATIENCE);
    return () => {
      clearTimeout(end);
      setOver(true);
    };
  }, [isComing]);
  return isComing && !isOver;
}
