import type { Feature } from '@/navigation/features';
import { homeModules } from './modules';

/** The first tab: a page that the shop's editors lay out from modules. */
export const home: Feature = {
  name: 'home',
  routes: { Home: () => import('./screens/Home') },
  modules: { home: homeModules },
};
