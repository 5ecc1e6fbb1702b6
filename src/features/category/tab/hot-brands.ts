import type { BrandListEntry, CategoryRecord } from '@/records/catalogue';
import type { CategoryState } from '@/store/category/slice';

interface HotBrand {
  brandCode?: string;
  name?: string;
  url?: string;
  smallLogoUrl?: string;
}

/** The shop's featured brands of a category, then those that its customers buy most. */
export function hotBrandsOf(
  category: CategoryRecord | undefined,
  purchased: CategoryState['purchasedBrandsPerCategory'] = [],
  brandList: BrandListEntry[] = [],
): HotBrand[] {
  const chosen = (category?.hotBrands ?? []).filter(({ url }) => url);
  const chosenCodes = chosen.map(({ brandCode }) => brandCode);
  const bought = purchased.find(({ category_code }) => category_code === category?.categoryCode)?.brands ?? [];
  const codes = bought.map(({ brand }) => brand).filter((code) => code && !chosenCodes.includes(code));
  const others = brandList
    .filter(({ code, smallLogo }) => codes.includes(code) && smallLogo?.url)
    .map(({ code, name, smallLogo }) => ({ brandCode: code, name, smallLogoUrl: smallLogo?.url }));
  return [...chosen, ...others];
}
