import type { Call } from '../call';
import { pathTo } from '../shop/categories';
import { inLanguage, type LanguageCode, type Text } from '../shop/languages';
import { products } from '../shop/products';
import { readTable } from '../shop/table';

const HOUR = 3600;
const DAY = 24 * HOUR;

// Video, status (2 live, 0 replay, 1 upcoming), category, host, the look of its picture, how many products it sells of
// which category of the shop, then the title in English, Chinese and Indonesian: no other market has streams.
const table = readTable(`
9001|2|1|Mirelune|glow|4 skincare|Evening glow in ten minutes|十分鐘晚間煥亮護理|Glowing malam dalam sepuluh menit
9002|1|2|Tintaloo|lips|5 lips|Five lips for the weekend|週末五款唇妝|Lima gaya bibir akhir pekan
9003|0|1|Saeloum|sun|4 skincare|Light layers for humid days|潮濕天氣輕盈護膚|Perawatan ringan di hari lembap
9004|0|3|Vitabrook|wellness|6 vitamins|Vitamins without the guesswork|維他命簡單講|Vitamin tanpa bingung
9005|0|2|Petalwright|tonight|4 makeup|Blush for every skin tone|適合各種膚色的胭脂|Perona untuk setiap warna kulit
9006|1|3|Vitabrook|notwell|0|Ask our pharmacist|藥劑師為你解答|Tanya apoteker kami
9007|0|1|Mirelune|glow|2 serums|Serums, step by step|精華液逐步教學|Serum, langkah demi langkah
`);

export const categoryNames: Text[] = [
  ['Skincare', '護膚', 'สกินแคร์', 'Perawatan Kulit', 'Chăm sóc da'],
  ['Make-up', '彩妝', 'เมกอัป', 'Makeup', 'Trang điểm'],
  ['Health', '健康', 'สุขภาพ', 'Kesehatan', 'Sức khỏe'],
];

/** The form only contains codes for Taiwan's Chinese, Indonesian and English. Hong Kong's Chinese is in the header. */
function languageOf({ body, headers }: Call): LanguageCode {
  const header = headers.get('accept-language') ?? '';
  const named = { tw: 'zh_TW', id: 'id' } as const;
  if (/^(cn|zh_CN)/.test(header)) return 'zh_CN';
  return named[body.lang as keyof typeof named] ?? (header.startsWith('zh') ? 'zh_HK' : 'en');
}

export const categoriesOf = (call: Call) =>
  categoryNames.map((name, at) => ({ cat_id: String(at + 1), cat_name: inLanguage(name, languageOf(call)) }));

const hostId = (name: string) => `host-${name.toLowerCase()}`;
const portrait = ({ origin }: Call, look: string) => `${origin}/medias/banners/${look}.svg?height=800`;

/** The streams are relative to the shop's clock, so that one is always live. Coming ones begin at 12 o'clock UTC: in the evening. */
export const videosOf = (call: Call) =>
  table.map(([vid_id = '', vid_status, cat_id = '', host = '', look = '', , english = '', chinese, indonesian], at) => {
    const now = call.shop.now().getTime() / 1000;
    const isComing = vid_status === '1';
    const start = isComing
      ? (Math.floor(now / DAY) + at) * DAY + 12 * HOUR
      : (Math.floor(now / HOUR) - (vid_status === '2' ? 1 : 30 * at)) * HOUR;
    const title: Text = [english, chinese ?? '', english, indonesian ?? '', english];
    return {
      vid_id,
      vid_status,
      vid_title: inLanguage(title, languageOf(call)),
      vid_thumbnail: `${call.origin}/medias/banners/${look}.svg`,
      vid_location: isComing ? '' : `${call.origin}/medias/videos/stream.mp4`,
      vid_starttime: start,
      vid_endtime: start + 3 * HOUR,
      vid_views: 1200 - at * 170,
      vidcomments: String(40 - at * 6),
      vidchats: String(85 - at * 12),
      likecount: 310 - at * 45,
      cat_id,
      cat_name: categoriesOf(call)[Number(cat_id) - 1]?.cat_name,
      store_name: host,
      profile_realname: host,
      host_id: hostId(host),
      store_thumb_img: portrait(call, table.find((row) => row[3] === host)?.[4] ?? look),
    };
  });

export type Video = ReturnType<typeof videosOf>[number];

export function hostsOf(call: Call) {
  const firstVideos = new Map(videosOf(call).map((video) => [video.host_id, video]));
  const everyonesFollows = [...call.shop.follows.values()];
  return [...firstVideos.values()].map(({ host_id, store_name, store_thumb_img }, at) => ({
    host_id,
    host_name: store_name,
    store_thumb_img,
    follower: 2400 - at * 300 + everyonesFollows.filter((follows) => follows.has(host_id)).length,
  }));
}

/** The products of a video: plain products of its category with enough stock. */
export function itemsOf(call: Call, videoId: unknown) {
  const [count, category] = table.find(([id]) => id === videoId)?.[5]?.split(' ') ?? [];
  if (!count) return undefined;
  return products
    .filter(({ kind }) => pathTo(kind.category).some(({ code }) => code === category))
    .filter(({ variants, flashSale, traits }) => variants[0].stock > 20 && !flashSale && !traits.supplier)
    .slice(0, Number(count))
    .map(({ code, name, brand, variants: [variant] }) => ({
      item_id: variant.code,
      product_code: code,
      item_title: inLanguage(name, languageOf(call)),
      brand_name: brand.name,
      item_url: `${call.origin}/p/${code}`,
      image_1: `${call.origin}/medias/products/${variant.code}-front.svg`,
    }));
}
