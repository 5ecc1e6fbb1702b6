/** A node of the category tree. */
export interface CategoryRecord {
  categoryCode: string;
  name?: string;
  iconUrl?: string;
  selectedIconUrl?: string;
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
