import { useRef, useState } from 'react';
import { asList } from '@/basics/as-list';
import { ask } from '@/store/ask';
import { InboxActions } from '@/store/inbox/actions';
import type { InboxMessage } from '@/store/inbox/slice';
import { useLoad } from '@/ui/states/page-load';

const PAGE_SIZE = 10;

const loadPage = async (page: number): Promise<InboxMessage[]> =>
  asList(await ask((done, failed) => InboxActions.postInboxList(page, done, PAGE_SIZE, failed)));

/** The inbox, page by page. Only an empty page ends it: the middleware sends no total. */
export function useInbox() {
  const [more, setMore] = useState<'idle' | 'loading' | 'failed'>('idle');
  const [readIds, setReadIds] = useState<InboxMessage['id'][]>([]);
  /** Identifies the request in progress. A refresh replaces a next page, whose answer is then stale. */
  const underWay = useRef<object>(undefined);

  const load = useLoad(async () => {
    const turn = {};
    underWay.current = turn;
    setMore('idle');
    try {
      return [await loadPage(0)];
    } finally {
      if (underWay.current === turn) underWay.current = undefined;
    }
  });

  async function loadMore(): Promise<void> {
    const pages = load.data;
    if (underWay.current || !pages?.at(-1)?.length) return;
    const turn = {};
    underWay.current = turn;
    setMore('loading');
    const page = await loadPage(pages.length).catch(() => undefined);
    if (underWay.current !== turn) return;
    underWay.current = undefined;
    setMore(page ? 'idle' : 'failed');
    if (page) load.replace([...pages, page]);
  }

  const messages = (load.data ?? []).flat().map((one) => (readIds.includes(one.id) ? { ...one, status: 'read' } : one));
  const showAsRead = ({ id }: InboxMessage) => setReadIds((before) => [...before, id]);
  return { load, messages, more, loadMore, showAsRead };
}
