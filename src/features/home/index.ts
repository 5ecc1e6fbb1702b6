import { lazyComponent } from '@/ui/states/lazy-component';

export type { HomeModuleProps, PressRecord } from './layout/module-props';

/** Banners as a stack of cards, for other pages than the home. */
export const ScaleSwiperModule = lazyComponent(() => import('./modules/banners/ScaleSwiperModule'));
