import type { ParamsToCome } from '@/navigation/routes';

export interface MakeUpTryOnParams {
  productCode?: string;
  /** The product's shade is applied at once. */
  isFromTryThis?: boolean;
  isComeFromPdp?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    ModifaceLandingPage: ParamsToCome;
    modiface_ar_color_page: ParamsToCome;
    ModifaceRetakePage: ParamsToCome;
    ModifaceMyLookPage: ParamsToCome;
    modiface_ar_snap_page: ParamsToCome;
    ModifaceSnapCameraPage: ParamsToCome;
    modiface_ar_main_page: MakeUpTryOnParams | undefined;
    modiface_ar_main_page_v3: MakeUpTryOnParams | undefined;
    ModifaceHairArPage: { productCode?: string } | undefined;
  }
}
