import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    ModifaceLandingPage: ParamsToCome;
    modiface_ar_color_page: ParamsToCome;
    ModifaceRetakePage: ParamsToCome;
    ModifaceMyLookPage: ParamsToCome;
    modiface_ar_snap_page: ParamsToCome;
    ModifaceSnapCameraPage: ParamsToCome;
    modiface_ar_main_page: ParamsToCome;
    modiface_ar_main_page_v3: ParamsToCome;
    ModifaceHairArPage: ParamsToCome;
  }
}
