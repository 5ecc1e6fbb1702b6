/** A node of the category tree. */
export interface CategoryRecord {
  categoryCode: string;
  name?: string;
  iconUrl?: string;
  selectedIconUrl?: string;
  /** Its place among the shortcuts of the express shop. */
  expressDeliverySeq?: number;
  bannerImage?: string;
  hotBrands?: BrandListEntry[];
  subCategoryList?: CategoryRecord[];
}

export interface BrandListEntry {
  code?: string;
  name?: string;
  /** The path of the brand's page. */
  brandUrl?: string;
  image?: string;
}
