import { useRef, useState } from 'react';
import { useLoad } from '@/ui/states/page-load';
import { loadOrderPage, type OrderPages } from '../requests';

/** The member's online orders, page after page. A page that fails is asked for again, not skipped. */
export function useOrderPages() {
  /** The pages to which a further one is being added. Loading from the start drops that request. */
  const extending = useRef<OrderPages>(undefined);
  const [more, setMore] = useState<'loading' | 'failed'>();

  const load = useLoad(() => {
    extending.current = undefined;
    setMore(undefined);
    return loadOrderPage({ orders: [] });
  });

  async function loadMore(): Promise<void> {
    const held = load.data;
    if (held?.nextPage === undefined || extending.current) return;
    extending.current = held;
    setMore('loading');
    const pages = await loadOrderPage(held).catch(() => undefined);
    if (extending.current !== held) return;
    extending.current = undefined;
    if (pages) load.replace(pages);
    setMore(pages ? undefined : 'failed');
  }

  return { load, more, loadMore };
}
