import { useEffect, useState } from 'react';
import type { ProductPage } from '../page/types';

/** An answer that takes longer than this may move the page. */
const LONGEST_WAIT = 10_000;

/** Whether the page has waited long enough for the answers that are missing. */
export function useIsOverdue(page: ProductPage): boolean {
  const [overduePage, setOverduePage] = useState<ProductPage>();
  // Some requests wait for the answers to others, so each answer starts the time anew.
  useEffect(() => {
    const timer = setTimeout(() => setOverduePage(page), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [page]);
  return overduePage === page;
}
