// The data of the skin analysis service and its scan page.

export interface SkinConcern {
  /** Contains one of fineline, wrinkle, firmness, pore, pigmentation, radiance and acne. */
  concernCode?: string;
  /** 0 to 10, higher is better. Read it with `scoreOf`: it may come as a text. */
  percentScore?: number | string;
  /** The catalogue code of the score's range: "CONCERN_RANGE_GOOD". */
  concernRangeCode?: string;
}

export interface SkinAnalystData {
  analysisId?: string;
  /** From the history: no selfie and no routine belong to it. */
  isPast?: boolean;
  calculatedAge?: number;
  /** 0 to 100. */
  overallScore?: number;
  concerns?: SkinConcern[];
}

export interface SkinAnswers {
  gender: string;
  age: number;
  skinType: string;
  skinSensitive: string;
}

export interface GlowscanProductEntry {
  brandCode?: string;
  detail?: {
    /** The catalogue's code without its "BP_". */
    sku?: string;
    name?: string;
    brandCode?: string;
    packshotImageUrl?: string;
    ecommerce?: { price?: number; currency?: string };
  };
}

export type RoutineStep = 'cleanse' | 'tone' | 'mask' | 'activate' | 'moisturize' | 'protect' | 'supplement';

export type GlowscanRoutineEntry = { type?: string } & Partial<Record<RoutineStep, GlowscanProductEntry>>;

/** The products of one concern. */
export interface ConcernProducts {
  /** The concern's code. */
  key: string;
  /** Concatenated product codes without a separator: "BP_101BP_205". */
  code: string;
}

/** A past analysis. Every other field is a concern, by its name. */
export interface GlowscanHistoryItem {
  /** MM/DD/YYYY. */
  lastUpdated?: string;
  overallScore?: number;
  calculatedAge?: number;
  [concern: string]: { level?: string; score?: number | null } | string | number | undefined;
}

export type FacePart = 'fineLines' | 'firmness' | 'pigment' | 'pores' | 'radiance' | 'wrinkle';

/** The message of the scan page, and the image service's answer for a photo from the gallery. */
export interface GlowscanScanMessage {
  status?: string | number;
  /** The photo in Base64, without "data:". */
  imageurl?: string;
  /** In pixels of the photo, from its top left. */
  points?: Partial<Record<FacePart, { x: number; y: number }>>;
}

export interface GlowscanQuestion {
  id: number | string;
  /** GENDER, AGE, SKIN_TYPE or SKIN_SENSITIVE. */
  type: string;
  title?: string;
  subTitle?: string;
  description?: string;
  /** Shown on the card while it is collapsed. */
  overlapTitle?: string;
  background?: string;
  /** `value` is sent to the analysis; `description` explains a skin type. */
  answer?: { title: string; value?: string; description?: string }[];
  answerLowerLimit?: number;
  answerUpperLimit?: number;
  questionTips?: string;
}

export interface AcneKind {
  /** The `type` of its points. */
  keyName: string;
  /** Name and count: "Papules (3)". */
  label?: string;
  iconUrl?: string;
  pointerImageUrl?: string;
}

export interface AcneFindings {
  kinds?: AcneKind[];
  /** In pixels of the photo. */
  points?: { type: string; x: number; y: number }[];
}

/** The suffixes of the names in the records of similar concerns. English and Chinese always exist. */
export type ConcernLanguage = 'en' | 'zh_cn' | 'zh_hk' | 'th' | 'id' | 'vi';

export type ConcernProductType = {
  concern_type_id: number | string;
  customer_count?: number;
} & { [name in `type_${ConcernLanguage}`]?: string };

/** Products that members with one concern buy. */
export type SimilarConcernRecord = {
  image?: string;
  product_type?: ConcernProductType[];
} & { [name in `concern_${ConcernLanguage}`]?: string };
