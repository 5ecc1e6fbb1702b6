import { useState } from 'react';
import { asList } from '@/basics/as-list';
import { ask } from '@/store/ask';
import { InboxActions } from '@/store/inbox/actions';
import type { InboxMessage } from '@/store/inbox/slice';
import { useOnReturnToApp } from '@/ui/layout/use-on-return-to-app';
import { type Paged, usePages } from '@/ui/states/use-pages';

const PAGE_SIZE = 10;

interface Pages extends Paged {
  messages: InboxMessage[];
}

/** Only an empty page ends the inbox: the middleware sends no total. */
async function withPage({ messages, nextPage: page = 0 }: Pages): Promise<Pages> {
  const found = asList(await ask((done, failed) => InboxActions.postInboxList(page, done, PAGE_SIZE, failed)));
  return { messages: [...messages, ...found], nextPage: found.length > 0 ? page + 1 : undefined };
}

/** The inbox, page by page. */
export function useInbox() {
  const { load, renew, ...paging } = usePages(withPage, { messages: [] });
  useOnReturnToApp(renew);
  const [readIds, setReadIds] = useState<InboxMessage['id'][]>([]);
  const messages = (load.data?.messages ?? []).map((one) =>
    readIds.includes(one.id) ? { ...one, status: 'read' } : one,
  );
  const showAsRead = ({ id }: InboxMessage) => setReadIds((before) => [...before, id]);
  return { load, messages, ...paging, showAsRead };
}
