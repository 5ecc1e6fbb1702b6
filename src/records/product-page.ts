import type { ProductWsDTO } from './product';

/** A product of an order from a store, which may not be sold online. */
export interface StoreOrderProduct {
  productCode: string;
  /** Missing if the product has no image: the page then shows a placeholder. */
  imageUrl?: { uri: string };
  ovraIsOfflineProduct?: boolean;
  /** The backend's whole answer. */
  productDetail?: { status: number; data: ProductWsDTO };
}

/** Identifies a recommender's answer in the reports about its products. Empty when it failed. */
export interface RecommendInfo {
  _id?: string;
  product_code?: string;
}

/** The answer of one recommender, and the products that it lists. */
export interface RecommendationResult {
  id: string;
  /** In the recommender's order; a code may repeat. */
  codes: string[];
  recommendInfo?: RecommendInfo;
  data?: ProductWsDTO[];
  originalTags?: RelatedTag[];
  socialMessages?: unknown;
}

export interface RelatedTag {
  original?: string;
  display?: string;
  products?: string[];
}

/** The products of one tag, under "tags_" and the language. */
export type TagProducts = Record<string, { display?: string; products?: RecommendedCodes['recommends'] }[] | undefined>;

/** The answers of the recommendation services: each fills one of the lists, and identifies products in its own way. */
export interface RecommendedCodes extends RecommendInfo {
  products?: { code?: string; base_product?: string; rank?: number }[];
  recommends?: { base_product_code?: string; rank?: number }[];
  /** Products whose price dropped, and by how much. */
  recommend?: { base_product_code?: string; precentage?: number }[];
}

/** The tags of a product, in a field that is named after the language. */
export type RelatedTags = RecommendInfo & Partial<Record<`tags_${string}`, RelatedTag[]>>;
