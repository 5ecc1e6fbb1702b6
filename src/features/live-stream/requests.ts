import { asList } from '@/basics/as-list';
import type { LiveCategory, LiveShopItem, LiveVideo, LiveViewer } from '@/records/live-stream';
import type { ProductWsDTO } from '@/records/product';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { storeState } from '@/store/current-store';
import { LiveStreamActions } from '@/store/live-stream/actions';
import { productSearch } from '@/store/search/product-search';

/** Read again each time, so that it is never an earlier member's. A guest is undefined. */
export const loadViewer = async (): Promise<LiveViewer> =>
  (MemberSession.isLogin() &&
    (await ask((done, failed) => LiveStreamActions.getSubClub({ type: 'LIVESTREAM' }, done, failed)))) ||
  {};

/** Loaded once in a market and language. The lists still work without categories, so a failure gives none. */
export async function loadCategories(): Promise<LiveCategory[]> {
  const known = storeState().liveStream.liveStreamGetVideoCatsResponse;
  const reply = known?.data
    ? known
    : await ask((done, failed) => LiveStreamActions.getVideoCats({}, done, failed)).catch(() => undefined);
  return asList(reply?.data).filter(({ cat_name }) => cat_name);
}

export async function loadVideos(type: string, catId = '0'): Promise<LiveVideo[]> {
  const reply = await ask((done, failed) => LiveStreamActions.getVideoList('0', type, '0', '0', catId, done, failed));
  return asList(reply?.mediaLists);
}

export async function loadShopItems(vid_id: string): Promise<LiveShopItem[]> {
  const reply = await ask((done, failed) =>
    LiveStreamActions.getVidShopItem({ vid_id, vid_plugin: '1' }, done, failed),
  );
  if (!reply?.status) throw new Error('The products of the video were refused');
  return asList(reply.items);
}

/** The product search finds a list of codes. */
export const productQueryOf = (items: LiveShopItem[]): string =>
  items.flatMap(({ product_code }) => product_code || []).join(' ');

export async function searchProducts(query: string): Promise<ProductWsDTO[]> {
  if (!query) return [];
  const found = await ask((onSuccess, onFailure) =>
    productSearch({ query, isRecommendation: true, onSuccess, onFailure }),
  );
  return asList(found.products);
}
