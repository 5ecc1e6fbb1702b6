import type { PageComponentEntry, PageComponentVO } from '@/records/page-component';
import type { Call } from '../call';
import type { Text } from '../shop/languages';
import { products } from '../shop/products';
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
