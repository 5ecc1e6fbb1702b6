import type { BeautyProfileConcernGroup, RoutineProduct, SeasonalColor } from '@/records/beauty-profile';
import type { ImageSource } from '@/ui/media/image-source';

export interface BeautyProfileParams {
  /** The entry, for the analytics. */
  eventLabel?: string;
  /** These three determine where closing the page leads. */
  fromDeeplink?: boolean;
  isBackToHome?: boolean;
  isBackToMyAccount?: boolean;
}

export interface HueroomParams {
  /** The analysis whose result is to be loaded. */
  analysisId?: string;
  /** A result that is already loaded. */
  seasonalColor?: SeasonalColor;
  /** Going back opens the beauty profile. */
  fromDeeplink?: boolean;
  isFromBP?: boolean;
}

/** A basic step of skin care. Without a product it only has one of the app's own pictures. */
export interface RoutineStep {
  label: string;
  product: Omit<RoutineProduct, 'image'> & { image?: string | ImageSource };
}

declare module '@/navigation/routes' {
  interface Routes {
    GlowscanBeautyProfilePage: BeautyProfileParams | undefined;
    GlowscanBeautyProfileHueroomPage: HueroomParams | undefined;
    GlowscanBeautyProfileMyConcernsPage: { allConcern?: BeautyProfileConcernGroup[] } | undefined;
    TutorialAndTourPage: undefined;
    BpUXcamWebview: { url: string; title?: string };
    GlowscanBeautyProfileGlowscanRoutinePage:
      | { glowscanRoutine?: RoutineStep[]; pushFromCapsule?: boolean }
      | undefined;
  }
}
