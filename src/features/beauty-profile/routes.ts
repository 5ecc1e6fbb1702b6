import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    GlowscanBeautyProfilePage: { fromDeeplink?: boolean } | undefined;
    GlowscanBeautyProfileHueroomPage: ParamsToCome;
    GlowscanBeautyProfileMyConcernsPage: ParamsToCome;
    TutorialAndTourPage: ParamsToCome;
    BpUXcamWebview: ParamsToCome;
    GlowscanBeautyProfileGlowscanRoutinePage: ParamsToCome;
  }
}
