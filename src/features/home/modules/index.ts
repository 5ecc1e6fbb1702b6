import type { Load } from '@/basics/component-code';

/**
 * The modules of the home that this feature contains, by name (`webForAppNameMap` maps layout entries to them). Other
 * features add theirs under `modules.home` in their feature.ts.
 */
export const HomeModuleRegistry: Record<string, Load> = {
  CategoryModule: () => import('./CategoryModule'),
  ClassifyModule: () => import('./ClassifyModule'),
  ExpressEntryPointModule: () => import('./ExpressEntryPointModule'),
  FlashSalesModule: () => import('./FlashSalesModule'),
  ImageModule: () => import('./ImageModule'),
  InspiredByYourBrowsingModule: () => import('./InspiredByYourBrowsingModule'),
  MagicModule: () => import('./MagicModule'),
  MakeUpBrandingModule: () => import('./MakeUpBrandingModule'),
  MostFavouritedBrandModule: () => import('./MostFavouritedBrandModule'),
  NavigationModule: () => import('./NavigationModule'),
  PriceDropProducttBtn: () => import('./PriceDropProducttBtn'),
  ScaleSwiperModule: () => import('./banners/ScaleSwiperModule'),
  ShopMyListBtn: () => import('./ShopMyListBtn'),
  TextModule: () => import('./TextModule'),
  TopTenModule: () => import('./TopTenModule'),
};
