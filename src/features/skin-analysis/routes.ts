import type { ProductWsDTO } from '@/records/product';
import type {
  ConcernProducts,
  ConcernProductType,
  SimilarConcernRecord,
  SkinAnswers,
  SkinConcern,
} from '@/records/skin-analysis';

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
  /** Selects this concern's tab. */
  concern?: SkinConcern;
  promotionProducts?: ProductWsDTO[];
  productMap?: ConcernProducts[];
  /** A stored result. */
  fromBeautyProfile?: boolean;
  /** A guest has signed in: the result must be saved. */
  updateResult?: boolean;
}

interface SimilarConcernParams {
  object: SimilarConcernRecord;
  /** The product type that most members with this concern buy. */
  concernTypeItem: ConcernProductType;
  count?: number;
  /** That type's name in the shopper's language. */
  type?: string;
  row?: number;
}

declare module '@/navigation/routes' {
  interface Routes {
    SkinAnalyzerPage: SkinAnalyzerParams | undefined;
    GlowscanLoadingPage: SkinAnswers;
    GlowscanScanPage: undefined;
    GlowscanQuestionsPage: undefined;
    GlowscanPreviewPhotoPage: undefined;
    GlowscanResultPage: GlowscanResultParams | undefined;
    GlowscanResultPhotoPage: { concern?: SkinConcern } | undefined;
    GlowscanRoutinePage: undefined;
    GlowscanResultReportPage: undefined;
    GlowscanSimilarConcernSuggestedProductPage: SimilarConcernParams;
    GlowscanBeautyProfileHistroyPage: undefined;
  }
}
