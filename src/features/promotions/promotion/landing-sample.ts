import { NavigationService } from '@/navigation/navigation-service';
import { cmsImageAddress } from '@/rules/content/landing-image';
import type { BannerItem } from './SwiperBannerModule';

// The content of the sample landing page. It needs no backend for its layout.

interface Slot {
  position: 'MainBanner' | 'TitleBanner' | 'ProductCarousel';
  /** `products` are codes. */
  components: { mediaForMobile?: string; title?: string; products?: string[] }[];
}

const media = (name: string, title: string) => `/medias/banners/${name}.svg?title=${encodeURIComponent(title)}&line=`;

const contentSlots: Slot[] = [
  { position: 'TitleBanner', components: [{ mediaForMobile: media('glow', 'Glow week') }] },
  { position: 'MainBanner', components: [{ mediaForMobile: media('sun', 'Ready for the sun') }] },
  { position: 'MainBanner', components: [{ mediaForMobile: media('lips', 'New lip colours') }] },
  {
    position: 'ProductCarousel',
    components: [
      { title: 'Best sellers', products: ['BP_400080', 'BP_400020', 'BP_401180', 'BP_401940'] },
      { title: 'Buy more', products: ['BP_400200', 'BP_400540'] },
    ],
  },
];

const slotsAt = (wanted: Slot['position']) => contentSlots.filter(({ position }) => position === wanted);

export const bannersAt = (wanted: 'MainBanner' | 'TitleBanner'): BannerItem[] =>
  slotsAt(wanted).map(({ position, components }) => ({
    position,
    bannerUrl: cmsImageAddress(components[0]?.mediaForMobile),
    onPress: position === 'MainBanner' ? () => NavigationService.navigate('PlpPromotionPage') : undefined,
  }));

export const productTabs = (slotsAt('ProductCarousel')[0]?.components ?? []).map(({ title = '', products = [] }) => ({
  key: title.replace(' ', '_').toLowerCase(),
  title,
  products,
}));

export const scaleSwiperConfig = () => ({
  lang: 'en',
  marginLeftRight: 16,
  itemList: [media('family', 'Family favourites'), media('wellness', 'Feel good inside')].map((path) => ({
    uri: { en: cmsImageAddress(path) },
  })),
});

export const demoVideo = {
  title: 'Glow week',
  description: 'Three steps to a brighter face.',
  video_url: 'https://www.youtube.com/embed/demo-glow',
};
