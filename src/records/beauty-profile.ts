import type { GlowscanHistoryItem, RoutineStep } from './skin-analysis';

// The middleware's data about a member's beauty profile. Dates are MM/DD/YYYY.

export interface BeautyProfileConcern {
  id: string | number;
  /** SKIN_TYPE, SKIN_CONCERN, PRODUCT_EFFICACY or MAKEUP_STYLE. */
  type: string;
  text: string;
  image?: string | null;
}

export interface BeautyProfileConcernGroup {
  type: string;
  data: BeautyProfileConcern[];
}

export interface MyConcernsReply {
  status?: { code?: number };
  data?: BeautyProfileConcern[];
}

/** Unchecked, as the recommendation service sends it. */
export interface ColorOfYearReply {
  _id?: unknown;
  hexcode?: unknown;
  color_group?: unknown;
  recommendation_id?: unknown;
  products?: { target_prod_code?: string }[] | null;
}

/** The result of a Hueroom session in a store. */
export interface SeasonalColor {
  /** BLISSFUL_SPRING, DAZZLING_SUMMER, AMBER_FALL or ENCHANTED_WINTER. */
  seasonalResult?: string;
  storeName?: string;
  eyeCheeks?: { productCodeList?: string[] };
  lips?: { productCodeList?: string[] };
}

export interface Weather {
  /** 1 cloudy, 2 sunny, 3 rainy, 4 windy, 5 night. */
  theme?: number;
  uvLabel?: string;
  iconLink?: string;
  temperature?: number | string;
  humidity?: number | string;
  fontColor?: string;
  beauticianImage?: string;
  beauticianAnswer?: string;
  beauticianLinkText?: string;
  beauticianLink?: string;
}

export interface FoundationShade {
  productCode?: string;
  colorCode?: string;
  brand?: string;
  name?: string;
}

export interface FoundationProduct {
  lighter?: FoundationShade | null;
  best?: FoundationShade | null;
  darker?: FoundationShade | null;
  /** The base product of each shade, by the shade's code. Added by the service. */
  baseProductCode?: Record<string, string>;
}

export interface TintlyColour {
  colorCode?: string;
  productCodes?: string[];
}

/** An occasion, with the colours that the member picked for it. */
export interface TintlyEvent {
  type?: string;
  colors?: TintlyColour[];
}

export interface TintlyResult {
  events?: TintlyEvent[];
  lastUpdated?: string;
}

export interface RoutineProduct {
  /** The product's code without its prefix. */
  sku?: string;
  productCode?: string;
  name?: string;
  brand?: string;
  image?: string;
}

/** The page "tagging". Guests get only the weather. */
export interface GlowscanTaggingData {
  weather?: Weather;
  isGlowscan?: boolean;
  isFoundation?: boolean;
  profile?: { skinTone?: string; level?: string };
  answer?: { glowscanAnswer?: { skinType?: string | null; skinSensitive?: string } };
  tintly?: TintlyResult | null;
  product?: { foundationProduct?: FoundationProduct | null };
  tab?: {
    glowscanTab?: { overallScore?: number; lastUpdated?: string } | null;
    foundationTab?: { lastUpdated?: string | null } | null;
    tintlyTab?: { recentViewProductsCount?: number | null; event?: string | null } | null;
  };
  routine?: {
    glowscanRoutine?: {
      cleanse?: RoutineProduct;
      toner?: RoutineProduct;
      cream?: RoutineProduct;
      lastUpdated?: string;
    } | null;
  };
  analytic?: { glowscanAnalytic?: GlowscanHistoryItem | null };
  seasonalColor?: SeasonalColor | null;
}

/** One slide of the tutorial and tour. */
export interface TutorialSlideRecord {
  backgroundImage?: string;
  nextButtonText?: string;
  skipButtonText?: string;
  title?: string;
  /** Only the tutorial has the rest. */
  context?: string;
  overlayImage?: string;
  howItWorksButtonText?: string;
  howItWorksButtonUrl?: string;
}

/** One service on the page "homepage". The skin analysis names a product for each step of its routine. */
export interface BeautyHomepageEntry extends Partial<Record<RoutineStep, { sku?: string } | null>> {
  /** Missing until the member has used the service. */
  lastUpdated?: string | null;
  recentViewProductsCount?: number | null;
  profile?: { skinTone?: string; level?: string };
  season?: string;
  products?: Partial<Record<'best' | 'lighter' | 'darker' | 'lips' | 'eyes' | 'viewed', { sku?: string }[]>>;
}

export type BeautyHomepageData = Partial<
  Record<'tintly' | 'foundation' | 'seasonal' | 'glowscan', BeautyHomepageEntry | null>
>;

/** A product that the member has bought. The `review` 0 says that it has none yet. */
export interface BoughtProduct {
  base_product?: string;
  review?: number | string;
}

export interface FavouriteBrand {
  brand?: string;
  brand_rank?: number | string;
  products?: BoughtProduct[];
}

/** A product that members with a concern buy. */
export interface ConcernProduct {
  base_product_code?: string;
  rank?: number | string;
}

/** The pages of the beauty profile, by their key. */
export interface ProfilePages {
  homepage: BeautyHomepageData;
  tagging: GlowscanTaggingData;
  'glowscan/history': GlowscanHistoryItem[];
  /** The member's choice. */
  myConcern: BeautyProfileConcern[];
  /** All that can be chosen. */
  myConcernAll: BeautyProfileConcern[];
}
