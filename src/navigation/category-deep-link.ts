import type { CategoryRecord } from '@/records/catalogue';
import type { LandingPageType } from '@/rules/content/landing-page-type';
import { ask } from '@/store/ask';
import { CategoryActions } from '@/store/category/actions';
import { type AppStore, currentStore } from '@/store/current-store';
import { underOverlay } from '@/store/under-overlay';
import { NavigationService } from './navigation-service';
import type { ParamsOf } from './routes';

type CategoryRoute = 'LandingPage' | 'CategoryDetailPage';
type Navigate = <Name extends CategoryRoute>(name: Name, params: ParamsOf<Name>) => void;
/** A screen's navigator or the root's reference. */
type Navigator = { navigate: unknown } | { current: { navigate: unknown } | null } | null;

/** The caller's navigator, else the root's. */
function navigatorOf(navigation: Navigator | undefined): { navigate: Navigate } {
  const own = navigation && 'navigate' in navigation ? navigation : navigation?.current;
  return (own ?? NavigationService) as { navigate: Navigate };
}

interface Found {
  /** From the top of the tree down to the category. */
  path: CategoryRecord[];
  /** The index of each among its siblings. */
  positions: number[];
}

/** The first category with the code, depth first. The tree has three levels. */
function find(list: CategoryRecord[], code: string, level = 1): Found | undefined {
  for (const [position, category] of list.entries()) {
    if (category.categoryCode === code) return { path: [category], positions: [position] };
    const below = level < 3 ? find(category.subCategoryList ?? [], code, level + 1) : undefined;
    if (below) return { path: [category, ...below.path], positions: [position, ...below.positions] };
  }
  return undefined;
}

/** Opens the screen of a category by its code. */
export const CategoryDeepLink = {
  initStore(store: AppStore): void {
    if (!currentStore.get()) currentStore.keep(store);
  },

  /**
   * Loads the tree first if necessary. `onResult` is told whether the category exists; `onFailure` is called when the
   * tree could not be loaded.
   */
  categoryDeepLinkHandle(
    categoryCode: string,
    navigation?: Navigator,
    onResult?: (isFound: boolean) => void,
    onFailure?: () => void,
  ): null | undefined {
    const store = currentStore.get();
    if (!store) return null;
    const open = (list: CategoryRecord[] | undefined) => {
      const isMissing = CategoryDeepLink.getTargetData(list, categoryCode, navigation);
      onResult?.(!isMissing);
    };
    const { categoryInited, categoryList } = store.getState().category;
    // The category tab sets the flag while its own load may still be in progress.
    if (categoryInited && categoryList) {
      open(categoryList);
      return undefined;
    }
    underOverlay(() =>
      ask<CategoryRecord[]>((done, failed) => CategoryActions.getProductCategoryList(done, failed)),
    ).then(open, () => onFailure?.());
    return undefined;
  },

  /** Returns true when the code is not in the tree, and undefined without a tree. */
  getTargetData(
    categoryList: CategoryRecord[] | null | undefined,
    categoryCode: string,
    navigation?: Navigator,
    onFound?: (position: number) => void,
  ): boolean | undefined {
    if (!categoryList) return undefined;
    const found = find(categoryList, categoryCode);
    const [top, second] = found?.path ?? [];
    if (!found || !top) return true;
    onFound?.(found.positions[0] ?? 0);
    if (!second) {
      const landingPageType: LandingPageType = 'Category';
      navigatorOf(navigation).navigate('LandingPage', { code: top.categoryCode, landingPageType, title: top.name });
      return false;
    }
    navigatorOf(navigation).navigate('CategoryDetailPage', {
      selectedSubCategory: second,
      subCategoryLv2: top.subCategoryList,
      ...(found.positions.length === 3 && { selectedSubCategoryLv3Position: found.positions[2] }),
      awooSearchCategory: found.path.map(({ name }) => name).join('||'),
    });
    return false;
  },
};
