import { asList } from '@/basics/as-list';
import type { LiveHostSummary, LiveVideo } from '@/records/live-stream';
import { ask } from '@/store/ask';
import { LiveStreamActions } from '@/store/live-stream/actions';

async function find(type: 'video' | 'livehost', query: string): Promise<unknown[]> {
  const reply = await ask((done, failed) =>
    LiveStreamActions.getLiveInfo({ query, type, page: 0, cat_id: 0 }, done, failed),
  );
  return asList(reply?.data);
}

export const findVideos = (query: string) => find('video', query) as Promise<LiveVideo[]>;
export const findHosts = (query: string) => find('livehost', query) as Promise<LiveHostSummary[]>;
