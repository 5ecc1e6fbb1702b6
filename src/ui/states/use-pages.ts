import { useRef, useState } from 'react';
import { useLoad } from './page-load';

export interface Paged {
  /** Undefined after the last page. */
  nextPage?: number;
}

/**
 * A list that grows page by page: `extend` returns the current content with the next page added, and begins at `start`.
 * A failed page is requested again, not skipped. Another `key` (a search, a tab) begins anew.
 */
export function usePages<Pages extends Paged>(
  extend: (held: Pages) => Promise<Pages>,
  start: NoInfer<Pages>,
  key?: string | number,
) {
  /** The content to which a further page is being added. Reloading drops that request. */
  const extending = useRef<Pages>(undefined);
  const [more, setMore] = useState<'loading' | 'failed'>();

  const load = useLoad(() => {
    extending.current = undefined;
    setMore(undefined);
    return extend(start);
  }, key);

  async function loadMore(): Promise<void> {
    const held = load.data;
    if (held?.nextPage === undefined || extending.current) return;
    extending.current = held;
    setMore('loading');
    const pages = await extend(held).catch(() => undefined);
    if (extending.current !== held) return;
    extending.current = undefined;
    if (pages) load.replace(pages);
    setMore(pages ? undefined : 'failed');
  }

  return { load, more, loadMore };
}
