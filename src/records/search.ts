import type { ProductWsDTO, SearchFacet } from './product';

/** The commerce backend's suggestions for a text that is being typed. */
export interface Autocomplete {
  suggestions?: { term?: string }[];
  products?: ProductWsDTO[];
  facets?: SearchFacet[];
}

export interface TopKeyword {
  /** 1 is the most searched for. */
  rank: number;
  modifykeyword?: string;
  /** "up", "same", or down. */
  trend?: string;
}

/** What a photo shows: the first field that is present counts. */
export interface PictureMatch {
  keyword?: string;
  productIDs?: string[];
  products?: ProductWsDTO[];
}

export interface TopKeywords {
  keywords?: TopKeyword[];
}

/** The products that look like the one on a photo: the service knows it, or others that are similar. */
export interface ProductSet {
  firstResultProducts?: { productID?: string }[];
  secondResultResultProducts?: { productID?: string }[];
}
