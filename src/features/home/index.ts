import { lazyComponent } from '@/ui/states/lazy-component';

export { HomeComponentType } from './layout/home-component-type';
export type { HomeModuleProps, HomeSettings, PressRecord } from './layout/module-props';

/** Banners as a stack of cards, for other pages than the home. */
export const ScaleSwiperModule = lazyComponent(() => import('./modules/banners/ScaleSwiperModule'));
