import type { ParamsToCome } from '@/navigation/routes';
import type { ProductWsDTO } from '@/records/product';
import type { ConcernProducts, SkinAnswers } from '@/records/skin-analysis';

/** Where the analysis was opened from. */
export interface SkinAnalyzerParams {
  pushFromCapsule?: boolean;
  revisit?: boolean;
  firstTime?: boolean;
  fromBeautyProfileModule?: boolean;
  isBpFloatingButton?: boolean;
  fromBeautyProfile?: boolean;
}

export interface GlowscanResultParams {
  promotionProducts?: ProductWsDTO[];
  productMap?: ConcernProducts[];
  /** A stored result. */
  fromBeautyProfile?: boolean;
  /** A guest has signed in: the result is to be saved. */
  updateResult?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    SkinAnalyzerPage: SkinAnalyzerParams | undefined;
    GlowscanLoadingPage: SkinAnswers;
    GlowscanScanPage: undefined;
    GlowscanQuestionsPage: undefined;
    GlowscanPreviewPhotoPage: undefined;
    GlowscanResultPage: GlowscanResultParams | undefined;
    GlowscanResultPhotoPage: ParamsToCome;
    GlowscanRoutinePage: ParamsToCome;
    GlowscanResultReportPage: ParamsToCome;
    GlowscanSimilarConcernSuggestedProductPage: ParamsToCome;
    GlowscanBeautyProfileHistroyPage: ParamsToCome;
  }
}
