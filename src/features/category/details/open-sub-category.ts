import { NavigationService } from '@/navigation/navigation-service';
import type { CategoryRecord } from '@/records/catalogue';
import { currentStore } from '@/store/current-store';
import { findSubCategory } from './find-sub-category';

/** Follows a tile of a landing page. `viewAll` opens the main category of the tile itself. */
export function openSubCategory(code: string, page: CategoryRecord, viewAll = false): void {
  const tree = currentStore.state()?.category.categoryList;
  const { parent, found } = findSubCategory(code, page, tree) ?? {};
  if (!parent || !found) return;
  NavigationService.navigate('CategoryDetailPage', {
    selectedSubCategory: viewAll ? parent : found,
    subCategoryLv2: viewAll ? tree : parent.subCategoryList,
    awooSearchCategory: viewAll ? parent.name : [parent.name, found.name].join('||'),
  });
}
