import type { CmsComponent, CmsPage } from '@/records/cms';
import type { Call } from '../call';
import { lookup } from '../lookup';
import { searchesIn } from '../search/keywords';
import type { Text } from '../shop/languages';
import { bankProgrammePage } from './bank-programme';
import { catalogues } from './catalogues';
import { campaignBanners, collection, exclusiveProducts, memberBanners, storeEvents, uids } from './components';
import { flashSaleTexts, termsStyle } from './flash-sale-page';
import { landingPage } from './landing-pages';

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

const titles = {
  search: ['Popular now', '熱門搜尋', 'กำลังนิยม', 'Sedang populer', 'Đang được quan tâm'],
  coupons: ['Coupons', '優惠券', 'คูปอง', 'Kupon', 'Mã ưu đãi'],
  catalogue: ['Catalogue', '產品目錄', 'แค็ตตาล็อก', 'Katalog', 'Cẩm nang'],
  flashSales: ['Flash sale', '限時搶購', 'แฟลชเซล', 'Flash sale', 'Flash sale'],
  services: ['Services and events', '服務及活動', 'บริการและกิจกรรม', 'Layanan dan acara', 'Dịch vụ và sự kiện'],
} satisfies Record<string, Text>;

/** Content pages by their label. */
const pages = lookup<Record<string, (call: Call) => CmsPage>>({
  homepage: (call) =>
    page('LandingPageTemplate', 'Home', [
      slot('MainBannerSlot', 'MainBanner', [rotating(memberBanners(call))]),
      slot('TolvarCollectionSlot', 'BrandCarousel', [
        { uid: 'collection', typeCode: 'Web3TolvarCollectionComponent', banners: uids(collection(call)) },
      ]),
      slot('PersonalizationTabSlot', 'PersonalizationTab', [
        {
          uid: 'personalization',
          typeCode: 'Web3PersonalizationTabComponent',
          nestedComponents: uids(exclusiveProducts()),
        },
      ]),
    ]),
  '/vop/enrollment': bankProgrammePage,
  '/search': (call) =>
    page('SearchTemplate', call.text(titles.search), [
      slot('SearchBannerSlot', 'TopBanner', campaignBanners(call).slice(0, 1)),
      slot(
        'HotSuggestItemSlot',
        'HotSuggestItem',
        [...searchesIn(call.language).slice(4, 7), 'Verdanelle'].map((linkName) => ({ linkName })),
      ),
      slot('SearchProductCarouselSlot', 'ProductCarousel', [
        { productCodes: 'BP_400080 BP_400020 BP_401180 BP_401940 BP_403200' },
      ]),
    ]),
  '/eCoupon': (call) =>
    page('CouponTemplate', call.text(titles.coupons), [
      slot('CouponBannerSlot', 'BannerCarousel', [rotating(campaignBanners(call).slice(1, 4))]),
    ]),
  'flash-sales': (call) =>
    page('FlashSaleTemplate', call.text(titles.flashSales), [
      slot('FlashSaleBannerSlot', 'FlashSaleMainBanner', [rotating(campaignBanners(call).slice(0, 2))]),
      slot('FlashSaleDisclaimerSlot', 'FlashSaleDisclaimerText', [
        { content: `<cx-paragraph><p>${call.text(flashSaleTexts.disclaimer)}</p><p></p></cx-paragraph>` },
      ]),
      slot('FlashSaleTermsSlot', 'PLPTermsConditions', [
        { content: `${termsStyle}<p>${call.text(flashSaleTexts.terms)}</p>` },
      ]),
    ]),
  '/dmIndex': (call) =>
    page('DigitalMagazineTemplate', call.text(titles.catalogue), [
      slot('r7DigitalMagazinePageMainSlot', 'MainBanner', [{ readingEntries: uids(catalogues(call).books) }]),
    ]),
  'service-and-event': (call) =>
    page('serviceAndEventTemplate', call.text(titles.services), [
      slot('ServiceBannerSlot', 'BannerCarousel', [rotating(campaignBanners(call))]),
      slot('EventsSlot', 'Events', [{ uid: 'events', events: uids(storeEvents(call)) }]),
    ]),
});

/** A page by its label, or the landing page of a category, a brand or a promotion. */
export const contentPage = (call: Call, label = ''): CmsPage => pages[label]?.(call) ?? landingPage(call, label);
