import type { ParamsToCome } from '@/navigation/routes';
import type { BeautyProfileConcernGroup, SeasonalColor } from '@/records/beauty-profile';

export interface BeautyProfileParams {
  /** The entry, for the analytics. */
  eventLabel?: string;
  /** These three say where closing the page leads. */
  fromDeeplink?: boolean;
  isBackToHome?: boolean;
  isBackToMyAccount?: boolean;
}

export interface HueroomParams {
  /** The analysis whose result is to be loaded. */
  analysisId?: string;
  /** A result that is at hand already. */
  seasonalColor?: SeasonalColor;
  /** The way back leads to the beauty profile. */
  fromDeeplink?: boolean;
  isFromBP?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    GlowscanBeautyProfilePage: BeautyProfileParams | undefined;
    GlowscanBeautyProfileHueroomPage: HueroomParams | undefined;
    GlowscanBeautyProfileMyConcernsPage: { allConcern?: BeautyProfileConcernGroup[] } | undefined;
    TutorialAndTourPage: ParamsToCome;
    BpUXcamWebview: ParamsToCome;
    GlowscanBeautyProfileGlowscanRoutinePage: ParamsToCome;
  }
}
