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
