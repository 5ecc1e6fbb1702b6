/** A concern to choose from. Its name has one field for each language: `category_name_en`. */
export interface InterestCategory {
  category_code: string;
  [name: `category_name_${string}`]: string | undefined;
}

export interface InterestChoice {
  categoryCode: string;
  /** The chosen tags, in their original wording. */
  taggings: string[];
  /** Seconds since 1970. */
  timestamp: number;
}

export interface InterestCategories {
  category?: InterestCategory[];
}
