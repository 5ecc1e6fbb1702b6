import type { CmsComponent, CmsPage } from '@/records/cms';
import type { Call } from '../call';
import { brands } from '../shop/brands';
import { categories } from '../shop/categories';
import type { Text } from '../shop/languages';
import { products } from '../shop/products';
import { campaigns } from './campaigns';
import { campaignBanners, catalogue, collection, storeEvents, subcategories, uids } from './components';
import { appLink } from './layout';

const slot = (slotId: string, position: string, component: CmsComponent[]) => ({
  slotId,
  position,
  components: { component },
});
const page = (template: string, title: string, contentSlot: ReturnType<typeof slot>[]): CmsPage => ({
  template,
  title,
  contentSlots: { contentSlot },
});

const rotating = (banners: CmsComponent[]): CmsComponent => ({
  uid: 'rotating-banners',
  typeCode: 'RotatingImagesComponent',
  banners: uids(banners),
});

const productCodes = (wanted: (product: (typeof products)[number]) => boolean) =>
  products
    .filter(wanted)
    .slice(0, 10)
    .map(({ code }) => code)
    .join(' ');

const titles = {
  search: ['Popular now', '熱門搜尋', 'กำลังนิยม', 'Sedang populer', 'Đang được quan tâm'],
  coupons: ['Coupons', '優惠券', 'คูปอง', 'Kupon', 'Phiếu giảm giá'],
  catalogue: ['Catalogue', '產品目錄', 'แค็ตตาล็อก', 'Katalog', 'Danh mục'],
  flashSales: ['Flash sale', '限時搶購', 'แฟลชเซลล์', 'Flash sale', 'Flash sale'],
  services: ['Services and events', '服務及活動', 'บริการและกิจกรรม', 'Layanan dan acara', 'Dịch vụ và sự kiện'],
  picks: ['Our picks', '精選推介', 'สินค้าแนะนำ', 'Pilihan kami', 'Gợi ý của chúng tôi'],
} satisfies Record<string, Text>;

/** Content pages by their label. */
const pages: Record<string, (call: Call) => CmsPage> = {
  homepage: (call) =>
    page('LandingPageTemplate', 'Home', [
      slot('MainBannerSlot', 'MainBanner', [rotating(campaignBanners(call))]),
      slot('CollectionSlot', 'BrandCarousel', [
        { uid: 'collection', typeCode: 'Web3TolvarCollectionComponent', banners: uids(collection(call)) },
      ]),
    ]),
  '/search': (call) =>
    page('SearchTemplate', call.text(titles.search), [
      slot('SearchBannerSlot', 'TopBanner', campaignBanners(call).slice(0, 1)),
    ]),
  '/eCoupon': (call) =>
    page('CouponTemplate', call.text(titles.coupons), [
      slot('CouponBannerSlot', 'TopBanner', campaignBanners(call).slice(1, 2)),
    ]),
  'flash-sales': (call) =>
    page('FlashSaleTemplate', call.text(titles.flashSales), [
      slot('FlashSaleBannerSlot', 'TopBanner', campaignBanners(call).slice(2, 3)),
    ]),
  '/dmIndex': (call) =>
    page('DigitalMagazineTemplate', call.text(titles.catalogue), [
      slot('r7DigitalMagazinePageMainSlot', 'MainBanner', [{ readingEntries: catalogue(call).book.uid }]),
    ]),
  'service-and-event': (call) =>
    page('serviceAndEventTemplate', call.text(titles.services), [
      slot('ServiceBannerSlot', 'servicesAndEventMainBanner', [rotating(campaignBanners(call))]),
      slot('EventsSlot', 'Events', [{ uid: 'events', events: uids(storeEvents(call)) }]),
    ]),
};

function categoryPage(call: Call, code: string): CmsPage | undefined {
  const category = categories.get(code);
  if (!category) return undefined;
  const tiles = subcategories(call, code);
  return page('categoryLandingPageTemplate', call.text(category.name), [
    slot('TopBannerSlot', 'BannerCarousel', [rotating(campaignBanners(call))]),
    slot('SubcategoriesSlot', 'Subcategories', [{ uid: 'subcategories', subcategories: uids(tiles) }]),
  ]);
}

function brandPage(call: Call, code: string): CmsPage | undefined {
  const brand = brands.find((one) => code.includes(one.code) || code === one.name);
  if (!brand) return undefined;
  const media = { url: `/medias/banners/brand-${brand.code}.svg` };
  return page('brandLandingPageTemplate', brand.name, [
    slot('BrandHeroSlot', 'BrandBanner', [{ uid: `brand-${brand.code}`, typeCode: 'BannerComponent', media }]),
    slot('BrandProductsSlot', 'BrandLandingProductCarousel', [
      {
        uid: `brand-products-${brand.code}`,
        title: call.text(titles.picks),
        productCodes: productCodes((product) => product.brand === brand),
        searchQuery: `:mostRelevant:productBrandCode:${brand.code}`,
      },
    ]),
  ]);
}

function campaignPage(call: Call, code: string): CmsPage {
  const at = Math.max(
    0,
    campaigns.findIndex(({ id }) => code.includes(id)),
  );
  const campaign = campaigns[at];
  return page('promotionLandingPageTemplate', campaign ? call.text(campaign.title) : '', [
    slot('PromotionBannerSlot', 'TopBanner', campaignBanners(call).slice(at, at + 1)),
    slot('PromotionProductsSlot', 'ProductCarousel', [
      {
        uid: `promotion-products-${at}`,
        typeCode: 'ProductCarouselComponent',
        title: call.text(titles.picks),
        productCodes: productCodes(({ markdown, offer }) => markdown > 0 || offer !== undefined),
        urlLink: appLink(call, 'PMLAND', campaign?.id),
      },
    ]),
  ]);
}

/** A page by its label, or the landing page of a category, a brand or a promotion. */
export const contentPage = (call: Call, label = ''): CmsPage =>
  pages[label]?.(call) ?? categoryPage(call, label) ?? brandPage(call, label) ?? campaignPage(call, label);
