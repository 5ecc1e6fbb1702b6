import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { CategoryRecord } from '@/records/catalogue';
import { ask } from '@/store/ask';
import { CategoryActions } from '@/store/category/actions';

/** The category that the market recommends after an analysis, if any. */
export async function loadSkinCare(): Promise<CategoryRecord | undefined> {
  const code = BuConfigFlags.getSkinAnalyzerCategoryCode();
  const all = await ask<CategoryRecord[]>((done, failed) => CategoryActions.getProductCategoryList(done, failed));
  return all.find(({ categoryCode }) => code && categoryCode === code);
}
