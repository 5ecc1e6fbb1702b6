import { isProductionBuild } from '@/basics/is-production-build';
import type { Feature } from '@/navigation/features';

/** From a selfie and some questions, or from a foundation in use, to three matching shades. */
export const foundationFinder: Feature = {
  name: 'foundation-finder',
  routes: {
    FoundationFinder: () => import('./screens/FoundationFinder'),
    FoundationFinderSelfieReminderPage: () => import('./screens/FoundationFinderSelfieReminderPage'),
    FoundationFinderCameraPage: () => import('./screens/FoundationFinderCameraPage'),
    FoundationFinderQuestionPage: () => import('./screens/FoundationFinderQuestionPage'),
    FoundationFinderResultPage: () => import('./screens/FoundationFinderResultPage'),
    FoundationFinderBrandSelectionPage: () => import('./screens/FoundationFinderBrandSelectionPage'),
    FoundationMatch: () => import('./screens/FoundationMatch'),
    FoundationMatchResult: () => import('./screens/FoundationMatchResult'),
    FoundationPopupPage: () => import('./screens/FoundationPopupPage'),
    FoundationFinderAskColorPage: () => import('./screens/FoundationFinderAskColorPage'),
    ...(!isProductionBuild() && { DebugFFResultPage: () => import('./screens/DebugFFResultPage') }),
  },
  opensOnTop: ['FoundationFinder', 'FoundationMatch'],
  overlays: ['FoundationPopupPage'],
};
