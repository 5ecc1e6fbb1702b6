/** A node of the category tree. */
export interface CategoryRecord {
  categoryCode: string;
  name?: string;
  iconUrl?: string;
  selectedIconUrl?: string;
  /** Its place among the shortcuts of the express shop. */
  expressDeliverySeq?: number;
  bannerImage?: { url?: string; targetConfig?: BannerTarget };
  /** `url` is the logo's address. */
  hotBrands?: { brandCode?: string; name?: string; url?: string }[];
  subCategoryList?: CategoryRecord[];
}

/** The target of a category's banner, as the parts of an app link. */
export interface BannerTarget {
  bu?: string;
  path?: string;
  id?: string | number;
  /** The banner's name in the shop's statistics. */
  previewName?: string;
}

export interface BrandListEntry {
  code?: string;
  name?: string;
  /** A path below the image host. */
  smallLogo?: { url?: string };
  /** The path of the brand's page. */
  brandUrl?: string;
  image?: string;
}

/** What leads to a category, from the top. */
export interface Breadcrumb {
  name?: string;
  categoryCode?: string;
  /** The path of its page on the web. */
  url?: string;
  isKeySearch?: boolean;
}

export interface BrandDetail {
  code?: string;
  name?: string;
  brandUrl?: string;
  smallLogo?: { url?: string };
  description?: string;
  /** HTML. */
  ovraDescription?: string;
  smallLoge?: { uri?: string };
}

/** A category in which a supplier has products. */
export interface SupplierTreeLink {
  category?: string;
  linkName?: string;
  url?: string;
  count?: number | string;
  childList?: SupplierTreeLink[];
}

/** A brand of the recommendation service, the favourite first. */
export interface RankedBrand {
  brand?: string;
  code?: string;
  brand_rank?: number | string;
  products?: { product?: string }[];
}

/** A word by which customers search a category: as the services know it, and as it is shown. */
export interface CategoryKeyword {
  original?: string;
  display?: string;
}

/** The products of a topic, in a field that is named after the language. */
export type TopicProducts = {
  lang?: string;
  [tag: `tag_${string}`]: { total?: number; currentPage?: number } | undefined;
};

/** The categories in which a supplier has products. */
export interface SupplierCategoryTree {
  secondLevelLinks?: SupplierTreeLink[];
}

export interface BreadcrumbList {
  breadcrumbs?: Breadcrumb[];
}

export interface BrandRanking {
  _id?: string;
  top5?: RankedBrand[];
}

/** Search words that go with one. */
export interface RelatedKeywords {
  _id?: string;
  relation_keywords?: CategoryKeyword[];
}

/** Search words of a category, in a field that is named after the language. */
export type CategoryTags = { _id?: string } & Partial<Record<`tag_${string}`, CategoryKeyword[]>>;

export interface CategoryTagProducts {
  _id?: string;
  base_products?: string[];
}

/** A category that may interest the member, and phrases under "keyphrase_" and the language ("keyphrase_zh_HK"). */
export interface CategoryInterest {
  category_id?: string;
  keyphrase?: Record<string, CategoryKeyword[] | undefined>;
}

export interface PurchasedBrands {
  category_code?: string;
  brands?: { brand?: string }[];
}
