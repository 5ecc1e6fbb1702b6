import type { ProductWsDTO } from './product';

/** A product of an order from a store, which may not be sold online. */
export interface StoreOrderProduct {
  productCode: string;
  /** Missing without a picture of its own: the page then draws the general one. */
  imageUrl?: { uri: string };
  ovraIsOfflineProduct?: boolean;
  /** The backend's whole answer. */
  productDetail?: { status: number; data: ProductWsDTO };
}

/** What one recommender says, and the products that it names. */
export interface RecommendationResult {
  id: string;
  /** In the recommender's order; a code may repeat. */
  codes: string[];
  recommendInfo?: { _id?: string; product_code?: string };
  data?: ProductWsDTO[];
  originalTags?: RelatedTag[];
  socialMessages?: unknown;
}

export interface RelatedTag {
  original?: string;
  display?: string;
  products?: string[];
}

/** What the recommendation services answer: each fills one of the lists, and names products in its own way. */
export interface RecommendedCodes {
  _id?: string;
  products?: { code?: string; base_product?: string; rank?: number }[];
  recommends?: { base_product_code?: string }[];
  /** Products whose price dropped, and by how much. */
  recommend?: { base_product_code?: string; precentage?: number }[];
}
