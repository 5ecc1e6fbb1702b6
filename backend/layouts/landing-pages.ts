import type { CmsComponent, CmsPage } from '@/records/cms';
import type { Call } from '../call';
import { type SlotName, slotsAbout } from './landing-slots';
import { type Subject, subjectOf } from './landing-subjects';

interface Plan {
  template: string;
  slots: SlotName[];
}

const plans = {
  category: {
    template: 'categoryLandingPageTemplate',
    slots: ['BannerCarousel', 'Subcategories', 'ShopAllLink', 'BlogPost', 'ProductCarousel', 'BottomBanner'],
  },
  brand: {
    template: 'brandLandingPageTemplate',
    slots: [
      'TopBanner',
      'ShopAllLink',
      'BrandLandingProductCarousel',
      'ShopByRangeSplit',
      'BrandBanner',
      'BrandStorySplit',
      'BrandStoryParagraph',
      'BrandVideo',
      'BrandAllProductCarousel',
    ],
  },
  // Brands with a wide range have a page in magazine style.
  largeBrand: {
    template: 'r7NewBrandLandingPageTemplate',
    slots: [
      'BrandLogo',
      'BrandHeroBanner',
      'BrandLandingProductCarousel',
      'BrandingNameBanner',
      'BrandBannerCarousel',
      'BrandVideoProduct',
      'BrandPromotionParagraph',
      'BrandProductCarouselBanner',
      'BrandPromotion',
      'BrandingBanner',
      'ShopAllLink',
    ],
  },
  promotion: {
    template: 'promotionLandingPageTemplate',
    slots: ['MainBanner', 'BannerSection2', 'ProductCarousel', 'CategoryBanner', 'BannerSection3', 'BannerSplit'],
  },
  promotionWithFilm: {
    template: 'promotionLandingPageTemplate',
    slots: ['TopBanner', 'BannerSection', 'PromotionVideo', 'ProductCarousel', 'BannerSection1', 'BannerSplit'],
  },
  // No page of the shop links to it: it is for developers.
  placeholders: {
    template: 'LandingPageTemplate',
    slots: [
      'PromotionTitleBanner',
      'ShoppingSpreeBanner',
      'BrandCarousel',
      'sectionNameImage',
      'servicesAndEventMainBanner',
      'NestedTabs',
    ],
  },
} satisfies Record<string, Plan>;

function planOf({ kind, code, brand }: Subject): Plan {
  if (brand && brand.departments.length > 2) return plans.largeBrand;
  return code === 'promo-lips' ? plans.promotionWithFilm : plans[kind];
}

/** The landing page of a category, a brand or a promotion. */
export function landingPage(call: Call, code: string): CmsPage {
  const subject = subjectOf(code);
  const { template, slots } = code === 'promo-placeholders' ? plans.placeholders : planOf(subject);
  const content = slotsAbout(call, subject);
  const contentSlot = slots.map((name) => ({
    slotId: `${name}Slot`,
    position: name === 'NestedTabs' ? 'BannerCarousel' : name,
    components: {
      component: content[name].map((one: CmsComponent, at) => ({ uid: `${name}-${at + 1}`, ...one })),
    },
  }));
  return { template, title: call.text(subject.name), contentSlots: { contentSlot } };
}
