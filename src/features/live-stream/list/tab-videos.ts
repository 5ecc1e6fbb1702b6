import { asList } from '@/basics/as-list';
import { serverNow } from '@/config/server-clock';
import type { LiveCategory, LiveVideo } from '@/records/live-stream';
import { ask } from '@/store/ask';
import { LiveStreamActions } from '@/store/live-stream/actions';
import { loadVideos, loadViewer } from '../requests';
import { isComingSoon, isWithinInterval } from '../videos';
import { TabType } from './tab-type';

export const COMING_SOON = 'comingsoon';
const PAGE_SIZE = 20;

export interface TabVideos {
  videos: LiveVideo[];
  isAllLoaded: boolean;
}

/** The selected chips in their order, in the service's format. Until a chip is touched the text is "0". */
export const categoryText = (chips: LiveCategory[], chosen: string[] | undefined): string =>
  chosen ? chips.flatMap(({ cat_id }) => (chosen.includes(cat_id) ? cat_id : [])).join(', ') : '0';

async function follow(cat_id: string): Promise<TabVideos> {
  const { hashedId: userhashcode } = await loadViewer();
  if (!userhashcode) return { videos: [], isAllLoaded: true };
  const reply = await ask((done, failed) =>
    LiveStreamActions.getFollower({ userhashcode, page: '0', cat_id }, done, failed),
  );
  const videos = asList(reply?.data);
  return { videos, isAllLoaded: videos.length < PAGE_SIZE };
}

/** The live videos, then the service's own list, which may contain the same videos again. */
async function latest(category: string): Promise<TabVideos> {
  const [all, newest] = await Promise.all([
    loadVideos(TabType.Explore, category),
    loadVideos(TabType.Latest, category === COMING_SOON ? '0' : category),
  ]);
  const onAir = all.filter((video) => isWithinInterval(video, serverNow()));
  const others = newest
    .filter((video) => !category.includes(COMING_SOON) || isComingSoon(video))
    .filter((video) => !onAir.some(({ vid_id }) => vid_id === video.vid_id));
  return { videos: [...onAir, ...others], isAllLoaded: Math.min(all.length, newest.length) < PAGE_SIZE };
}

async function explore(category: string): Promise<TabVideos> {
  const all = await loadVideos(TabType.Explore, category);
  return { videos: all.filter((video) => !isWithinInterval(video, serverNow())), isAllLoaded: all.length < PAGE_SIZE };
}

const loaders = { [TabType.Follow]: follow, [TabType.Latest]: latest, [TabType.Explore]: explore };

export const loadTab = (type: TabType, category: string): Promise<TabVideos> => loaders[type](category);
