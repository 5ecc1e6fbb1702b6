import type { PriceRecord } from './product';

/** A product in the tag service's format. */
export interface TagServiceProduct {
  productId?: string;
  productName?: string;
  url?: string;
  productBrand?: string;
  /** The regular price. */
  productPrice?: PriceRecord | number;
  productSalePrice?: PriceRecord | number;
  productType?: string;
}

export interface TagServiceReply {
  result?: {
    products?: TagServiceProduct[];
    productsTotal?: number;
    tags?: { text?: string }[];
    relatedProducts?: { tag?: string; products?: TagServiceProduct[] }[];
    suggestionTags?: { text?: string }[];
  };
}
