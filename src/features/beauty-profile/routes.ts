import type { ParamsToCome } from '@/navigation/routes';
import type { BeautyProfileConcernGroup } from '@/records/beauty-profile';

export interface BeautyProfileParams {
  /** The entry, for the analytics. */
  eventLabel?: string;
  /** These three say where closing the page leads. */
  fromDeeplink?: boolean;
  isBackToHome?: boolean;
  isBackToMyAccount?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    GlowscanBeautyProfilePage: BeautyProfileParams | undefined;
    GlowscanBeautyProfileHueroomPage: ParamsToCome;
    GlowscanBeautyProfileMyConcernsPage: { allConcern?: BeautyProfileConcernGroup[] } | undefined;
    TutorialAndTourPage: ParamsToCome;
    BpUXcamWebview: ParamsToCome;
    GlowscanBeautyProfileGlowscanRoutinePage: ParamsToCome;
  }
}
