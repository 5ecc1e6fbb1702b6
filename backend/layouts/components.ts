import type { CmsComponent } from '@/records/cms';
import type { Call } from '../call';
import { categories, mainCategories } from '../shop/categories';
import { isGiftSet } from '../shop/kinds';
import { type Text, writtenDate } from '../shop/languages';
import { products } from '../shop/products';
import { type Campaign, campaigns } from './campaigns';
import { catalogues } from './catalogues';
import { appLink, banner } from './layout';

export const uids = (components: CmsComponent[]) => components.map(({ uid }) => uid).join(' ');

const bannerOf = (call: Call, { code, path, id, title, line }: Campaign): CmsComponent => {
  const media = { url: banner(call, code, title, line) };
  const name = call.text(title);
  return {
    uid: `banner-${code}`,
    typeCode: 'BannerComponent',
    name,
    media,
    mediaForMobile: media,
    urlLink: appLink(call, path, id),
  };
};
export const campaignBanners = (call: Call) => campaigns.map((campaign) => bannerOf(call, campaign));

/** Members' banners on the home. Their links are pages of the web shop. */
export const memberBanners = (call: Call): CmsComponent[] =>
  campaigns.slice(2, 4).map((campaign) => ({
    ...bannerOf(call, campaign),
    uid: `member-banner-${campaign.code}`,
    urlLink: `/${campaign.id}`,
  }));

/** The groups of a category, as tiles of its page. */
export const subcategories = (call: Call, parent: string): CmsComponent[] =>
  (categories.get(parent)?.children ?? []).map(({ code, name }) => ({
    uid: `subcategory-${code}`,
    typeCode: 'SubcategoryComponent',
    categoryCode: code,
    categoryName: call.text(name),
    image: { url: `/medias/categories/${code}.svg` },
  }));

const moreOffers: Text = ['More offers', '更多優惠', 'โปรอื่น ๆ', 'Promo lainnya', 'Ưu đãi khác'];
const byCategory: Text = [
  'Offers by category',
  '分類優惠',
  'โปรตามหมวดหมู่',
  'Promo per kategori',
  'Ưu đãi theo danh mục',
];

/** Links of the promotion page, in groups. */
export function promotionLinks(call: Call): { groups: CmsComponent[]; links: CmsComponent[] } {
  const offers = campaigns.map(({ code, path, id, title }) => ({
    uid: `link-${code}`,
    linkName: call.text(title),
    url: appLink(call, path, id),
  }));
  const departments = mainCategories.map(({ code, name }) => ({
    uid: `link-${code}`,
    linkName: call.text(name),
    url: appLink(call, 'C', code),
  }));
  return {
    groups: [
      { uid: 'links-offers', header: call.text(moreOffers), iconLinkComponents: uids(offers) },
      { uid: 'links-departments', header: call.text(byCategory), iconLinkComponents: uids(departments) },
    ],
    links: [...offers, ...departments],
  };
}

const day = 86_400_000;

const eventTexts: { title: Text; summary: Text }[] = [
  {
    title: ['Skin check day', '膚質檢測日', 'วันตรวจผิว', 'Hari cek kulit', 'Ngày soi da'],
    summary: [
      'Five minutes with our beauty advisers, free for members.',
      '美容顧問為會員提供五分鐘免費檢測。',
      'พบที่ปรึกษาความงาม 5 นาที ฟรีสำหรับสมาชิก',
      'Lima menit bersama penasihat kecantikan, gratis untuk member.',
      'Năm phút cùng chuyên viên làm đẹp, miễn phí cho thành viên.',
    ],
  },
  {
    title: ['Ask a pharmacist', '藥劑師諮詢', 'ปรึกษาเภสัชกร', 'Tanya apoteker', 'Hỏi dược sĩ'],
    summary: [
      'Bring your questions about vitamins every Saturday.',
      '逢星期六為你解答維他命疑問。',
      'ถามเรื่องวิตามินได้ทุกวันเสาร์',
      'Bawa pertanyaan Anda soal vitamin setiap Sabtu.',
      'Giải đáp thắc mắc về vitamin mỗi thứ Bảy.',
    ],
  },
];

/** The pharmacists come to the stores on Saturdays. */
const saturdayAfter = (time: number) => time + (6 - new Date(time).getUTCDay()) * day;

export const storeEvents = (call: Call): CmsComponent[] =>
  eventTexts.map(({ title, summary }, at) => ({
    uid: `event-${at + 1}`,
    typeCode: 'EventComponent',
    title: call.text(title),
    summary: call.text(summary),
    summaryMedia: { url: `/medias/banners/category-${at === 0 ? 'serums' : 'vitamins'}.svg?height=800` },
    datePost: writtenDate(saturdayAfter(call.shop.now().getTime() + at * 7 * day), call.language),
    url: appLink(call, 'STORELOCATOR'),
  }));

const single = products.filter(({ kind }) => !isGiftSet(kind));

/** Products that members collect, one of each brand. */
export const collection = (call: Call): CmsComponent[] =>
  [...new Map(single.map((product) => [product.brand, product])).values()].slice(0, 8).map((product) => ({
    uid: `collection-${product.code}`,
    product: product.code,
    description: call.text(product.name),
  }));

/** The editors' products for shoppers who are unknown to the recommendation service. */
export const exclusiveProducts = (): CmsComponent[] => [
  {
    uid: 'exclusive-default',
    label: 'EXCLUSIVE_FOR_YOU_DEFAULT',
    productCodes: products
      .filter(({ kind }) => kind.category.parent?.code === 'face')
      .slice(0, 6)
      .map(({ code }) => code)
      .join(' '),
  },
];

/** Every component that is requested by its uid. */
export function allComponents(call: Call): CmsComponent[] {
  const { groups, links } = promotionLinks(call);
  const { books, pages } = catalogues(call);
  const tiles = mainCategories.flatMap(({ code }) => subcategories(call, code));
  return [
    ...campaignBanners(call),
    ...memberBanners(call),
    ...tiles,
    ...groups,
    ...links,
    ...books,
    ...pages,
    ...storeEvents(call),
    ...collection(call),
    ...exclusiveProducts(),
  ];
}
