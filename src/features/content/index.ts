import { lazyComponent } from '@/ui/states/lazy-component';
import { LandingSkeleton } from './landing/LandingSkeleton';
import { BannerCarouselPlaceholder } from './pieces/BannerCarouselPlaceholder';

export { CategoryBlogView } from './blocks/CategoryBlogView';
export { pageGone } from './page-gone';
export { PurpleArrowBtn } from './pieces/ArrowButton';
export { FadingEdge } from './pieces/FadingEdge';
export type { StripConfig } from './strip/strip-config';

/** A landing page inside another screen: pass `showAppBar={false}`. */
export const LandingPage = lazyComponent(() => import('./screens/LandingPage'), LandingSkeleton);

/** Campaign banners as a stack of cards that advances automatically. */
export const BannerCarousel = lazyComponent(
  () => import('./pieces/BannerCarousel').then((file) => ({ default: file.BannerCarousel })),
  BannerCarouselPlaceholder,
);

/** A strip of products that are recommended or searched; `config` is a `StripConfig`. */
export const HorizontalProductList = lazyComponent(() =>
  import('./strip/HorizontalProductList').then((file) => ({ default: file.HorizontalProductList })),
);

/** A video by the address of its player. */
export const VideoModule = lazyComponent(() =>
  import('./video/VideoModule').then((file) => ({ default: file.VideoModule })),
);
