import type { Call, Calls } from '../call';
import type { Text } from '../shop/languages';
import { products } from '../shop/products';
import { readTable } from '../shop/table';

// Video, status (2 live, 0 replay, 1 coming), category, host, then the title in English, Chinese, Thai, Indonesian and
// Vietnamese.
const videos = readTable(`
9001|2|1|Mirelune|Evening glow in ten minutes|十分鐘晚間煥亮護理|ผิวโกลว์ยามเย็นใน 10 นาที|Glowing malam dalam sepuluh menit|Da sáng buổi tối trong 10 phút
9002|1|2|Tintaloo|Five lips for the weekend|週末五款唇妝|5 ลุคลิปสำหรับสุดสัปดาห์|Lima gaya bibir akhir pekan|Năm kiểu son cuối tuần
9003|0|1|Saeloum|Light layers for humid days|潮濕天氣輕盈護膚|สกินแคร์บางเบาสำหรับวันชื้น|Perawatan ringan di hari lembap|Dưỡng da nhẹ cho ngày ẩm
9004|0|3|Vitabrook|Vitamins without the guesswork|維他命簡單講|วิตามินแบบเข้าใจง่าย|Vitamin tanpa bingung|Vitamin thật dễ hiểu
9005|0|2|Petalwright|Blush for every skin tone|適合各種膚色的胭脂|บลัชออนสำหรับทุกสีผิว|Perona untuk setiap warna kulit|Má hồng cho mọi tông da
`);
const categories: Text[] = [
  ['Skincare', '護膚', 'สกินแคร์', 'Perawatan Kulit', 'Chăm sóc da'],
  ['Make-up', '彩妝', 'เมคอัพ', 'Makeup', 'Trang điểm'],
  ['Health', '健康', 'สุขภาพ', 'Kesehatan', 'Sức khỏe'],
];

// The server names its languages itself, in the form that it is sent.
const languageOf = ({ body }: Call) => ({ tw: 1, id: 3 })[String(body.lang)] ?? 0;
const idOf = (name: string) => `host-${name.toLowerCase()}`;

function videoRecord(call: Call, [vid_id = '', vid_status, category, host = '', ...title]: string[], at: number) {
  const hours = vid_status === '1' ? 20 : -2 - at * 30;
  return {
    vid_id,
    vid_status,
    vid_title: title[languageOf(call)],
    vid_thumbnail: `${call.origin}/medias/banners/live-${vid_id}.svg?${new URLSearchParams({ title: host, line: 'Live' })}`,
    vid_location: `${call.origin}/medias/videos/${vid_id}.mp4`,
    vid_starttime: Math.round(call.shop.now().getTime() / 1000) + hours * 3600,
    vid_views: 1200 - at * 170,
    vidcomments: String(40 - at * 6),
    vidchats: String(85 - at * 12),
    likecount: 310 - at * 45,
    cat_id: category,
    cat_name: categories[Number(category) - 1]?.[languageOf(call)],
    store_name: host,
    profile_realname: host,
    host_id: idOf(host),
  };
}

function listVideos(call: Call) {
  const { catId, cat_id = catId, query = '', page = '0' } = call.body;
  const words = String(query).toLowerCase();
  const mediaLists = videos
    .map((video, at) => videoRecord(call, video, at))
    .filter(({ cat_id: own }) => !cat_id || cat_id === '0' || cat_id === own)
    .filter(({ vid_title = '', store_name }) => `${vid_title} ${store_name}`.toLowerCase().includes(words));
  return { status: true, mediaLists: Number(page) > 0 ? [] : mediaLists };
}

/** Hosts that somebody follows, by the member's hash code. */
const followsOf = ({ shop, body }: Call): Set<string> => {
  const key = `live ${body.userhashcode ?? body.token ?? ''}`;
  const own = shop.follows.get(key) ?? new Set<string>();
  shop.follows.set(key, own);
  return own;
};

const hostRecord = (call: Call, name: string, at: number) => ({
  follow_id: idOf(name),
  host_name: name,
  store_thumb_img: `${call.origin}/medias/banners/host-${at}.svg?${new URLSearchParams({ title: name, line: '' })}`,
  follower: 2400 - at * 300,
  isFollow: followsOf(call).has(idOf(name)),
});
const hosts = [...new Set(videos.map(([, , , host = '']) => host))];

export const liveStreamCalls: Calls = {
  postGetVideoList: listVideos,
  postGetFollower: listVideos,
  postAppFollowUser: listVideos,
  postGetVideoInfo: (call) => ({
    status: true,
    data: listVideos(call).mediaLists.find(({ vid_id }) => vid_id === call.body.vid_id),
  }),
  postGetWatchTime: () => ({ status: true, watchtime: 0 }),
  postGetVideoCats: (call) => ({
    status: true,
    data: categories.map((name, at) => ({ cat_id: String(at + 1), cat_name: name[languageOf(call)] })),
  }),
  postGetVidShopItem(call) {
    const first = Number(call.body.vid_id) % 20;
    return {
      status: true,
      items: products.slice(first, first + 4).map((product) => ({
        item_id: product.variants[0].code,
        item_title: product.name[languageOf(call)],
        image_1: `${call.origin}/medias/products/${product.variants[0].code}-front.svg`,
      })),
    };
  },
  postVidComments: () => ({ status: true, data: [] }),
  postReportView: () => ({ status: true }),
  postGetIsFollowUser: (call) => ({ status: true, isFollow: followsOf(call).has(call.body.follow_id) }),
  postGetFollowUser(call) {
    const follows = followsOf(call);
    if (call.body.type === 'insert') follows.add(call.body.follow_id);
    else follows.delete(call.body.follow_id);
    return { status: true };
  },
  postGetLiveHost(call) {
    const at = hosts.findIndex((name) => idOf(name) === call.body.follow_id);
    const name = hosts[at];
    if (!name) return { status: false };
    return {
      status: true,
      data: hostRecord(call, name, at),
      mediaLists: listVideos(call).mediaLists.filter(({ store_name }) => store_name === name),
    };
  },
  postGetLiveInfo(call) {
    const words = String(call.body.query ?? '').toLowerCase();
    const found = hosts
      .map((name, at) => hostRecord(call, name, at))
      .filter(({ host_name }) => host_name.toLowerCase().includes(words));
    return { ...listVideos(call), hostLists: found };
  },
  postCheckLiveItem: () => ({ status: true, mediaLists: [] }),
  getCheckoutLiveStreamProductAPI: () => [],
  putLivestreamCloseAPI: () => ({}),
};
