import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';

/** Glowscan: from a selfie and four questions to a skin report and a routine. */
export const skinAnalysis: Feature = {
  name: 'skin-analysis',
  routes: {
    SkinAnalyzerPage: () => import('./screens/SkinAnalyzerPage'),
    GlowscanScanPage: () => import('./screens/GlowscanScanPage'),
    GlowscanPreviewPhotoPage: () => import('./screens/GlowscanPreviewPhotoPage'),
    GlowscanQuestionsPage: () => import('./screens/GlowscanQuestionsPage'),
    GlowscanLoadingPage: () => import('./screens/GlowscanLoadingPage'),
    GlowscanResultPage: () => import('./screens/GlowscanResultPage'),
    GlowscanResultPhotoPage: () => import('./screens/GlowscanResultPhotoPage'),
    GlowscanRoutinePage: () => import('./screens/GlowscanRoutinePage'),
    GlowscanResultReportPage: () => import('./screens/GlowscanResultReportPage'),
    GlowscanSimilarConcernSuggestedProductPage: () => import('./screens/GlowscanSimilarConcernSuggestedProductPage'),
    GlowscanBeautyProfileHistroyPage: () => import('./screens/GlowscanBeautyProfileHistroyPage'),
  },
  links: [linkTo('SKIN_ANALYZER', 'SkinAnalyzerPage')],
};
