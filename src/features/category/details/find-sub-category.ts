import type { CategoryRecord } from '@/records/catalogue';

/** A sub-category by its code, with the main category it belongs to: that of the page, else any other. */
export function findSubCategory(
  code: string,
  page: CategoryRecord,
  tree: CategoryRecord[] = [],
): { parent: CategoryRecord; found: CategoryRecord } | undefined {
  for (const parent of [page, ...[...tree].reverse()]) {
    const found = parent.subCategoryList?.find(({ categoryCode }) => categoryCode === code);
    if (found) return { parent, found };
  }
  return undefined;
}
