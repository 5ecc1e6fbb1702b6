/** How the try-on kit applies a colour. */
export interface TryOnShade {
  category?: string;
  intensity?: number;
  overlayAmount?: number;
  /** The colour, each part from 0 to 255. */
  colorR?: number | string;
  colorG?: number | string;
  colorB?: number | string;
}

/** A make-up or hair colour that can be tried on. */
export interface TryOnProduct {
  productCode?: string;
  name?: string;
  brand?: string;
  shadeName?: string;
  color?: string;
  colorFamily?: string;
  colorHexCode?: string;
  shadeArray?: TryOnShade;
  shadeArrayJson?: TryOnShade[];
  /** Of hair colours, from 0 to 1. */
  shineIntensity?: number | string;
  skinSmoothingAmount?: number | string;
}

/** Make-up that an editor has put together. */
export interface HotLookRecord {
  lookId: string;
  lookName?: string;
  thumbnail?: string;
}

/** A family of hair colours, with one to show for it. */
export interface HairCategory {
  name?: string;
  colorFamily?: string;
  colorHexCode?: string;
}

/** When the member tried a look, which `hotLookName` names by its id. */
export interface HotLookVisit {
  hotLookName?: string | number;
  isBrowsed?: boolean;
  isCrown?: boolean;
  lastClickedTime?: number;
}
