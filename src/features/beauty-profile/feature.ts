import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';

/** The beauty profile: the results of all beauty services on one page, and the way into each. */
export const beautyProfile: Feature = {
  name: 'beauty-profile',
  routes: {
    GlowscanBeautyProfileHueroomPage: () => import('./screens/GlowscanBeautyProfileHueroomPage'),
    GlowscanBeautyProfilePage: () => import('./screens/GlowscanBeautyProfilePage'),
    GlowscanBeautyProfileMyConcernsPage: () => import('./screens/GlowscanBeautyProfileMyConcernsPage'),
    GlowscanBeautyProfileGlowscanRoutinePage: () => import('./screens/GlowscanBeautyProfileGlowscanRoutinePage'),
    TutorialAndTourPage: () => import('./screens/TutorialTourPage'),
    BpUXcamWebview: () => import('./screens/BpUXcamWebview'),
  },
  links: [linkTo('BEAUTY_PROFILE', 'GlowscanBeautyProfilePage', () => ({ fromDeeplink: true }))],
  modules: { home: { BeautyProfileModule: () => import('./home/BeautyProfileModule') } },
};
