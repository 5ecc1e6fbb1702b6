import type { Look } from '@/platform/try-on/types';
import type { TryOnProduct } from '@/records/try-on';
import type { SavedLook } from './looks/saved-looks';

export interface LandingParams {
  /** Opens on the foundation finder's side. */
  foundation?: boolean;
  fromBeautyProfile?: boolean;
  isDoAgain?: boolean;
  /** The entry, for the foundation finder's analytics. */
  eventLabel?: string;
  /** Sent by the beauty profile; the page does not read it. */
  fromModuleFirst?: boolean;
  /** Sent by the beauty profile; without `foundation` the page opens on the colours anyway. */
  tintly?: boolean;
  /** Sent by the beauty profile; the page does not read it. */
  pushFromCapsule?: boolean;
  fromBeautyProfileModule?: boolean;
}

export interface MakeUpTryOnParams {
  /** The initial selection: a code from a product page, or the product that shade matching has found. */
  productCode?: string | TryOnProduct;
  isFromTryThis?: boolean;
  isComeFromPdp?: boolean;
  isColorPickerMode?: boolean;
  currentMakeupType?: 'hotLooks';
  /** From the beauty profile's hot picks: opens the hot looks, and selects the one at `clickIndex` (-1 for none). */
  fromBP?: boolean;
  clickIndex?: number;
  context?: 'FromMakeupHotPicks';
  /** In the classic layout, closing the page opens the beauty profile. */
  pushFromBP?: boolean;
  fromBeautyProfileModule?: boolean;
  isDoAgain?: boolean;
  /** The shopper returns from the saved looks. */
  backToLanding?: boolean;
}

export interface RetakeParams {
  selectedProduct: SavedLook;
  isHair: boolean;
  onSuccessCallBack(): void;
}

declare module '@/navigation/routes' {
  interface Routes {
    ModifaceLandingPage: LandingParams | undefined;
    modiface_ar_color_page: undefined;
    ModifaceRetakePage: RetakeParams;
    ModifaceMyLookPage: { isHair: boolean };
    modiface_ar_snap_page: undefined;
    ModifaceSnapCameraPage: { scanned: Look };
    modiface_ar_main_page: MakeUpTryOnParams | undefined;
    modiface_ar_main_page_v3: MakeUpTryOnParams | undefined;
    ModifaceHairArPage: { productCode?: string; backToLanding?: boolean } | undefined;
  }
}
