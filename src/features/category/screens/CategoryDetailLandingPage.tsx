import { useEffect, useState } from 'react';
import { joined } from '@/analytics/event-items';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { LandingPage } from '@/features/content';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { CategoryRecord } from '@/records/catalogue';
import { LandingPageType } from '@/rules/content/landing-page-type';
import { useAppSelector } from '@/store/use-app-selector';
import { CategoryFrame } from '../details/CategoryFrame';
import { openSubCategory } from '../details/open-sub-category';

function reportVisit({ name: category_name = '', categoryCode: category_id, subCategoryList }: CategoryRecord): void {
  if (!subCategoryList) return;
  InsiderTracker.sendEvent(InsiderStringKey.categoryPage, {
    category_name,
    category_id,
    subcategory_name: joined(subCategoryList.map(({ name }) => name)),
    subcategory_id: joined(subCategoryList.map(({ categoryCode }) => categoryCode)),
  });
  InsiderTracker.visitListingPage([category_name]);
  InsiderTracker.sendEvent(InsiderStringKey.listingPageViewed, { taxonomy: category_name });
}

/** What the shop's editors show of a main category, below its sub-categories. */
export default function CategoryDetailLandingPage({ route }: ScreenProps<'CategoryDetailLandingPage'>) {
  const category = route.params.selectedCategory;
  const { name, categoryCode, subCategoryList = [] } = category;
  const [isGridOpen, setGridOpen] = useState(false);
  const tree = useAppSelector((state) => state.category.categoryList);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the grid's opening or closing and a new tree count as visits too
  useEffect(() => reportVisit(category), [category, isGridOpen, tree]);

  function open(position: number) {
    const pressed = subCategoryList[position];
    if (!pressed) return;
    NavigationService.navigate('CategoryDetailPage', {
      selectedSubCategory: pressed,
      subCategoryLv2: subCategoryList,
      awooSearchCategory: [name, pressed.name].join('||'),
    });
  }

  return (
    <CategoryFrame
      title={name}
      categories={subCategoryList.map((one) => ({ key: one.categoryCode, title: one.name ?? '' }))}
      isGridOpen={isGridOpen}
      onToggleGrid={() => setGridOpen(!isGridOpen)}
      onPressCategory={open}
    >
      <LandingPage
        code={categoryCode}
        landingPageType={LandingPageType.Category}
        showAppBar={false}
        subCategory={category}
        subCategoryOnPressWithCode={(code: string, viewAll?: boolean) => openSubCategory(code, category, viewAll)}
      />
    </CategoryFrame>
  );
}
