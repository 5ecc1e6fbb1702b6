import { createHash } from 'node:crypto';
import { buildSettings } from '@/config/build/build-settings';
import { languages } from '@/config/language/languages';
import type { Call, Calls } from '../call';
import { categoriesOf, hostsOf, itemsOf, type Video, videosOf } from '../live/streams';

const refused = { status: false };

/** "", "0", "7, 9" or "comingsoon, 7". Everything is on the first page. */
function filtered({ body }: Call, videos: Video[]): Video[] {
  const asked = String(body.catId ?? body.cat_id ?? '').split(/, */);
  const ids = asked.filter((id) => Number(id) > 0);
  return (Number(body.page) > 0 ? [] : videos)
    .filter(({ cat_id }) => ids.length === 0 || ids.includes(cat_id))
    .filter(({ vid_status }) => !asked.includes('comingsoon') || vid_status === '1');
}

/** Hosts that somebody follows, by the member's hash code. */
function followsOf({ shop, body }: Call): Set<string> {
  const key = `live ${body.userhashcode ?? body.token ?? ''}`;
  const own = shop.follows.get(key) ?? new Set<string>();
  shop.follows.set(key, own);
  return own;
}

/**
 * The token proves that the request comes from the app. The form does not contain the market, so any market's language
 * code is accepted.
 */
function isFromTheApp({ body }: Call): boolean {
  const tokenFor = (code: unknown) =>
    createHash('sha256')
      .update(`${body.type}${body.follow_id}${body.userhashcode}${code}${buildSettings.liveStreamFollowKey}`)
      .digest('hex');
  return Object.values(languages).some((codes) =>
    Object.values(codes?.ooc ?? {}).some((code) => tokenFor(code) === body.token),
  );
}

function followedVideos(call: Call) {
  const videos = videosOf(call).filter(({ host_id }) => followsOf(call).has(host_id));
  return { status: true, data: filtered(call, videos) };
}

/** The service writes its times in UTC+8, without a time zone. */
const serviceTime = (seconds: number) =>
  new Date((seconds + 8 * 3600) * 1000).toISOString().slice(0, 19).replace('T', ' ');

export const liveStreamCalls = {
  postGetVideoList(call) {
    // Type 0 is everything, 1 live and upcoming videos, 2 the selection for the home.
    const all = videosOf(call);
    const current = all.filter(({ vid_status }) => vid_status !== '0');
    return { status: true, mediaLists: filtered(call, { 1: current, 2: current }[Number(call.body.type)] ?? all) };
  },
  postGetFollower: followedVideos,
  postAppFollowUser: followedVideos,
  postGetVideoInfo(call) {
    const data = videosOf(call).find(({ vid_id }) => vid_id === call.body.vid_id);
    return data ? { status: true, data } : refused;
  },
  postGetWatchTime: () => ({ status: true, watchtime: 0 }),
  postGetVideoCats: (call) => ({ status: true, data: categoriesOf(call) }),
  postGetVidShopItem(call) {
    const items = itemsOf(call, call.body.vid_id);
    return items ? { status: true, items } : refused;
  },
  postVidComments: () => ({ status: true, data: [] }),
  postReportView: () => ({ status: true }),
  postGetIsFollowUser: (call) => ({ status: true, isFollow: followsOf(call).has(call.body.follow_id) }),
  postGetFollowUser(call) {
    const { type, follow_id, userhashcode } = call.body;
    const isHost = hostsOf(call).some(({ host_id }) => host_id === follow_id);
    if (!userhashcode || !isHost || !isFromTheApp(call)) return refused;
    if (type === 'insert') followsOf(call).add(follow_id);
    else followsOf(call).delete(follow_id);
    return { status: true };
  },
  postGetLiveHost(call) {
    const host = hostsOf(call).find(({ host_id }) => host_id === call.body.follow_id);
    if (!host) return refused;
    const data = videosOf(call).filter(({ host_id }) => host_id === host.host_id);
    return {
      status: true,
      is_followed: followsOf(call).has(host.host_id) ? 'YES' : 'NO',
      avatar_image: host.store_thumb_img,
      video_count: data.length,
      followhost_count: host.follower,
      data,
    };
  },
  postGetLiveInfo(call) {
    const words = String(call.body.query ?? '').toLowerCase();
    const fits = (...texts: unknown[]) => texts.join(' ').toLowerCase().includes(words.trim());
    const data =
      call.body.type === 'livehost'
        ? hostsOf(call).filter(({ host_name }) => fits(host_name))
        : filtered(call, videosOf(call)).filter((video) => fits(video.vid_title, video.store_name, video.cat_name));
    return { status: true, data };
  },
  postCheckLiveItem(call) {
    const sells = (vid_id: string) => itemsOf(call, vid_id)?.some(({ item_id }) => item_id === call.body.item_id);
    const live = videosOf(call).find(({ vid_id, vid_status }) => vid_status === '2' && sells(vid_id));
    // Here `status` says whether the number of viewers is hidden.
    return { status: false, vid_id: live?.vid_id, vid_views: live?.vid_views };
  },
  getCheckoutLiveStreamProductAPI(call) {
    const { type, videoId, vid_id, item_id } = call.body;
    if (type === 'insert') return { status: itemsOf(call, vid_id)?.some((item) => item.item_id === item_id) ?? false };
    if (type !== 'query') return { status: type === 'update' };
    const asked = String(videoId).split(/, */);
    return videosOf(call)
      .filter((video) => asked.includes(video.vid_id))
      .map((video) => ({
        videoId: video.vid_id,
        startTime: serviceTime(video.vid_starttime),
        endTime: video.vid_status === '2' ? undefined : serviceTime(video.vid_endtime),
      }));
  },
  putLivestreamCloseAPI: () => ({}),
} satisfies Calls;
