import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    SkinAnalyzerPage: { isBpFloatingButton?: boolean } | undefined;
    GlowscanLoadingPage: ParamsToCome;
    GlowscanScanPage: ParamsToCome;
    GlowscanQuestionsPage: ParamsToCome;
    GlowscanPreviewPhotoPage: ParamsToCome;
    GlowscanResultPage: ParamsToCome;
    GlowscanResultPhotoPage: ParamsToCome;
    GlowscanRoutinePage: ParamsToCome;
    GlowscanResultReportPage: ParamsToCome;
    GlowscanSimilarConcernSuggestedProductPage: ParamsToCome;
    GlowscanBeautyProfileHistroyPage: ParamsToCome;
  }
}
