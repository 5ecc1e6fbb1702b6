/** The data that the foundation finder and its middleware exchange. */

export interface FoundationFinderCampaign {
  campaign: { id: number; startDate?: string; endDate?: string };
  /** Its texts and the addresses of its pictures. */
  staticContent?: { key: string; value: string }[];
}

export interface FoundationFinderAnswerOption {
  id: number;
  key: string;
  title: string;
  description?: string;
  image?: string;
  /** Tips to show while the answer is chosen. */
  bottomBarMessage?: string[];
}

export interface FoundationFinderQuestion {
  key: string;
  /** A short label. */
  type: string;
  title: string;
  description?: string;
  answerList: FoundationFinderAnswerOption[];
  answerLowerLimit?: number;
  /** Above 1 the question takes several answers. */
  answerUpperLimit?: number;
  isMandatory?: boolean;
}

/** A shade that was suggested to the shopper before, or that they already use. */
export interface KnownShade {
  brandCode: number;
  productCode: number;
  hexcolor: string;
}

export interface FoundationFinderSuggestionRequest {
  region: string;
  /** The selfie's file name on the middleware. */
  image?: string;
  lang?: string;
  looking_for: 'FOUNDATION';
  /** The ids of the chosen answers. */
  filters: number[];
  /** 0 for any brand. */
  brand_id: number;
  userResult: Record<'lighter' | 'darker' | 'best', KnownShade>;
  /** Only for a match that began on a product's page: the product for which a shade is wanted. */
  productCode?: string;
}

/** A suggested shade. An empty record means that there is none of its kind. */
export interface FoundationFinderMatch {
  product_code?: string;
  base_product_code?: string;
  brand?: string;
  brandCode?: number | string;
  title?: string;
  /** Without "#". */
  hexcolor?: string;
  color_code?: string;
  image?: string;
  original_price?: string;
  discount_price?: string;
  tags?: string[];
  sensitive_skin?: { active?: boolean; title?: string };
}

export interface FoundationFinderBrand {
  id?: number | string;
  name?: string;
  img_url?: string;
}

export interface FinderResults {
  /** 1000 when a suggestion was made. */
  status?: number;
  /** False when there is nothing to save. */
  success?: boolean;
  light?: FoundationFinderMatch;
  best?: FoundationFinderMatch;
  darker?: FoundationFinderMatch;
  promotion_code?: string;
  other_available_brands?: FoundationFinderBrand[];
  sensitiveSkin?: boolean;
  tips?: string;
}

export type SavedShade = FoundationFinderMatch & { attributes?: string[]; product_name?: string };

/** The body that saves a suggestion. */
export type ResultToSave = Omit<FinderResults, 'best' | 'darker'> &
  Record<'lighter' | 'best' | 'darker', SavedShade | null> & { campaignId: number };

/** For the match with a foundation in use: a brand, and one of its products with its colours. */
export interface MatchBrand {
  code: string;
  name: string;
}

export interface MatchProduct {
  productCode: string;
  name: string;
  colors?: { productCode: string; name: string; hexcolor?: string }[];
}
