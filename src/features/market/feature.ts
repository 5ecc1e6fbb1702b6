import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import type { Feature } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import { languageChoice } from './languages';

const { Select_Regions, Select_Regions_language } = FAScreenNameNPageTypes;

/** Where the shopper buys and in which language: chosen at the first launch, changed at any time. */
export const market: Feature = {
  name: 'market',
  routes: {
    RegionConfirm: () => import('./screens/RegionConfirm'),
    [Select_Regions]: () => import('./screens/SelectRegions'),
    [Select_Regions_language]: () => import('./screens/SelectLanguage'),
    SettingStore: () => import('./screens/SettingStore'),
  },
  links: [
    { token: 'LANGUAGE', open: () => NavigationService.navigate(Select_Regions_language, languageChoice()) },
    { token: 'MARKET', open: () => NavigationService.navigate('SettingStore') },
  ],
};
