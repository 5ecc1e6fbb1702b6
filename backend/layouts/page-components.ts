import type { PageComponentEntry, PageComponentVO } from '@/records/page-component';
import type { Call } from '../call';
import { mainCategories } from '../shop/categories';
import type { Text } from '../shop/languages';
import { products } from '../shop/products';
import { readTable } from '../shop/table';
import { type Campaign, campaigns } from './campaigns';
import { appLink, banner } from './layout';
import { memberPromotions, tagBanner } from './promotions';

const campaignEntries = (call: Call, height?: number): PageComponentEntry[] =>
  campaigns.map(({ code, path, id, title, line }, at) => ({
    id: at + 1,
    title: call.text(title),
    subTitle: call.text(line),
    image: call.origin + banner(call, code, title, line, height),
    landingTarget: appLink(call, path, id),
  }));

const deals: Text = ['Deals of the day', '今日激賞', 'ดีลประจำวัน', 'Promo hari ini', 'Ưu đãi trong ngày'];
const picks: Text = ['Picked for you', '為你精選', 'คัดมาเพื่อคุณ', 'Dipilih untuk Anda', 'Chọn riêng cho bạn'];

const productEntries = (): PageComponentEntry[] =>
  products
    .filter(({ markdown }) => markdown > 0.2)
    .slice(0, 9)
    .map(({ code }) => ({ id: code, value: code }));

const dealLooks = ['serums', 'suncare', 'lips', 'body', 'vitamins'];

const dealEntries = (call: Call): PageComponentEntry[] =>
  campaignEntries(call).map((entry, at) => ({
    ...entry,
    image: `${call.origin}/medias/categories/${dealLooks[at]}.svg`,
  }));

/** A low banner between the blocks of a page. */
function flatBanner(call: Call): PageComponentEntry {
  const { code, path, id, title, line } = campaigns[2] as Campaign;
  const image = call.origin + banner(call, `${code}-app`, title, line, 140);
  return { id: code, title: call.text(title), image, landingTarget: appLink(call, path, id) };
}

/** Promotion pages of the middleware, by the kind that a page asks for. */
export function promotionComponents(call: Call, keyType = ''): PageComponentVO[] {
  const entries = campaignEntries(call);
  if (keyType === 'StoreServices') return [{ type: 'HERO_BANNER', subComponent: entries.slice(-1) }];
  if (keyType === 'Category') return [{ type: 'APP_BANNER', subComponent: [flatBanner(call)] }];
  if (keyType === 'PromotionLanding') {
    return [
      { type: 'ROLLING_BANNER', subComponent: campaignEntries(call, 600) },
      { type: 'SHOCKING_DEAL', title: call.text(deals), subComponent: dealEntries(call) },
      { type: 'PRODUCT_PICK_LIST', title: call.text(picks), subComponent: productEntries() },
    ];
  }
  if (keyType === 'MemberPromotion') return memberPromotions(call);
  const ofTag = keyType === 'Promotion' ? tagBanner(call, call.query.code) : undefined;
  return ofTag ?? entries.map((entry) => ({ ...entry, type: 'PROMOTION' }));
}

// Section, then the title in English, Chinese, Thai, Indonesian and Vietnamese; articles follow their section.
const blog = readTable(`
SECTION|Skin school|護膚學堂|ห้องเรียนผิว|Kelas kulit|Lớp học làn da
ARTICLE|How to layer serums|精華疊擦次序|ลงเซรั่มอย่างไรให้ถูกลำดับ|Cara menumpuk serum|Cách dùng nhiều lớp tinh chất
ARTICLE|Sunscreen in the rainy season|雨季也要防曬|กันแดดในหน้าฝน|Tabir surya di musim hujan|Chống nắng mùa mưa
ARTICLE|A calm face in five minutes|五分鐘舒緩肌膚|ผิวสงบใน 5 นาที|Wajah tenang dalam lima menit|Da dịu lại trong năm phút
SECTION|Feeling well|健康生活|สุขภาพดี|Hidup sehat|Sống khỏe
ARTICLE|Which vitamin when?|維他命幾時食？|วิตามินไหนกินตอนไหน|Vitamin apa, kapan?|Uống vitamin nào, lúc nào?
ARTICLE|Sleep better tonight|今晚睡得更好|คืนนี้หลับให้สบายขึ้น|Tidur lebih nyenyak malam ini|Ngủ ngon hơn tối nay
ARTICLE|A first-aid kit for holidays|旅行急救包|ชุดปฐมพยาบาลสำหรับเที่ยว|Kotak P3K untuk liburan|Túi sơ cứu cho kỳ nghỉ
`);

function blogSections(call: Call): PageComponentVO[] {
  const sections: (PageComponentVO & { subComponent: PageComponentEntry[] })[] = [];
  for (const [at, [kind, ...words]] of blog.entries()) {
    const text = words as unknown as Text;
    const title = call.text(text);
    const landingTarget = appLink(call, 'INAPPURL', `?url=${call.origin}/blog/${at}`);
    if (kind === 'SECTION') sections.push({ type: 'BLOG_CATEGORY', title, landingTarget, subComponent: [] });
    else {
      const image = call.origin + banner(call, `blog-${at}`, text, ['', '', '', '', '']);
      sections.at(-1)?.subComponent.push({ id: at, title, image, landingTarget });
    }
  }
  return sections;
}

/** The discover tab. */
export const discoverComponents = (call: Call): PageComponentVO[] => [
  { type: 'TOP_BANNER', subComponent: campaignEntries(call) },
  {
    type: 'QUICK_LINK',
    subComponent: mainCategories.slice(0, 8).map(({ code, name }) => ({
      id: code,
      title: call.text(name),
      image: `${call.origin}/medias/categories/${code}.svg`,
      landingTarget: appLink(call, 'C', code),
    })),
  },
  {
    type: 'LIVE_STREAM',
    subComponent: [
      { type: 'LIVE_STREAM_ITEM_FIRST', image: `${call.origin}/medias/banners/live-first.svg?title=Live&line=` },
      { type: 'LIVE_STREAM_ITEM_LAST', image: `${call.origin}/medias/banners/live-last.svg?title=More&line=` },
    ],
  },
  ...blogSections(call),
];
