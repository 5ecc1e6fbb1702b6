import type { PageComponentEntry, PageComponentVO } from '@/records/page-component';
import type { Call } from '../call';
import { categoryNames } from '../live/streams';
import { articleSections } from '../shop/articles';
import { asText, type Text } from '../shop/languages';
import { readTable } from '../shop/table';
import { campaigns } from './campaigns';
import { appLink, banner } from './layout';

/** The markets with live streams, and those that run the go-green campaign. */
export const liveMarkets = ['tvyhk', 'tvytw', 'tvyid'];
export const goGreenMarkets = ['tvyhk', 'tvytw', 'tvysg', 'tvymy'];

const noLine: Text = ['', '', '', '', ''];

const banners = (call: Call): PageComponentEntry[] =>
  campaigns.map(({ code, path, id, title, line }, at) => ({
    id: at + 1,
    title: call.text(title),
    image: call.origin + banner(call, code, title, line, 384),
    landingTarget: appLink(call, path, id),
  }));

// Link, icon, then the title in English, Chinese, Thai, Indonesian and Vietnamese.
const quickLinks = readTable(`
SKIN_ANALYZER|face|Skin check|膚質檢測|วิเคราะห์ผิว|Cek kulit|Soi da
TINTLY|lipstick|Try on|虛擬試妝|ลองสี|Coba warna|Thử màu
HBA|leaf|Go green|綠色生活|รักษ์โลก|Hidup hijau|Sống xanh
FLASHSALE|flash|Flash sale|限時搶購|แฟลชเซล|Flash sale|Flash sale
GRABCOUPON|coupon|Coupons|優惠券|คูปอง|Kupon|Mã ưu đãi
PMLAND/service-and-event|store|In store|分店活動|กิจกรรมที่ร้าน|Di toko|Tại cửa hàng
`);

const links = (call: Call): PageComponentEntry[] =>
  quickLinks
    .filter(([path]) => path !== 'HBA' || goGreenMarkets.includes(call.market.id))
    .map(([path = '', icon, ...title]) => ({
      id: icon,
      title: call.text(asText(title)),
      image: `${call.origin}/medias/quick-links/${icon}.svg`,
      landingTarget: appLink(call, path),
    }));

/** With the live-stream service's names: the app finds a topic by its name. */
const topicsOf = ({ text }: Call) => categoryNames.map((name) => ({ title: text(name) }));
const interests: Text = ['Pick a topic', '選擇主題', 'เลือกหัวข้อ', 'Pilih topik', 'Chọn chủ đề'];
const more: Text = ['More streams', '更多直播', 'ไลฟ์อื่น ๆ', 'Siaran lainnya', 'Xem thêm'];

const liveEntries = (call: Call): PageComponentEntry[] => [
  {
    type: 'LIVE_STREAM_ITEM_FIRST',
    image: `${call.origin}${banner(call, 'lips-tile', interests, noLine, 1400)}&bare=1`,
    subComponentChildVOList: topicsOf(call),
  },
  { type: 'LIVE_STREAM_ITEM_LAST', sequence: 5, image: call.origin + banner(call, 'sun-tile', more, noLine, 1400) },
];

/** Each section leads to its list, each article to its page. */
const blogSections = (call: Call): PageComponentVO[] =>
  articleSections.map(({ title, articles }, at) => {
    const page = (id: string) => appLink(call, 'INAPPURL', `?url=${call.origin}/blog/${id}`);
    return {
      type: 'BLOG_CATEGORY',
      title: call.text(title),
      landingTarget: page(`section-${at + 1}`),
      subComponent: articles.map((article, place) => ({
        id: at * 10 + place + 1,
        title: call.text(article.title),
        image: `${call.origin}/medias/banners/category-${article.category}.svg?height=448`,
        landingTarget: page(article.category),
      })),
    };
  });

/** The discover tab. */
export const discoverComponents = (call: Call): PageComponentVO[] => [
  { type: 'TOP_BANNER', subComponent: banners(call) },
  { type: 'QUICK_LINK', subComponent: links(call) },
  ...(liveMarkets.includes(call.market.id) ? [{ type: 'LIVE_STREAM', subComponent: liveEntries(call) }] : []),
  ...blogSections(call),
];
