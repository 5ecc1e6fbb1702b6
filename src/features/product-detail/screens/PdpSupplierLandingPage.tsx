import { useState } from 'react';
import { CategoryFrame, openSubCategory } from '@/features/category';
import { LandingPage } from '@/features/content';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { LandingPageType } from '@/rules/content/landing-page-type';
import { ask } from '@/store/ask';
import { CategoryActions } from '@/store/category/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { useLoad } from '@/ui/states/page-load';
import { supplierTabs } from '../blocks/supplier/supplier-rules';

async function loadTabs(supplierCode: string | undefined) {
  if (!supplierCode) return [];
  const tree = await ask((done, failed) => CategoryActions.getSupplierCategoryTree(supplierCode, done, failed));
  return supplierTabs(tree?.secondLevelLinks);
}

/** The shop of a supplier: its categories, and the editors' content. Without categories the rest is still shown. */
export default function PdpSupplierLandingPage({ route }: ScreenProps<'PdpSupplierLandingPage'>) {
  const { supplierCode, supplierName = '', selectedCategory } = route.params ?? {};
  const pageTitle = useAppSelector((state) => state.appDecorate.pageAdaptedData?.title);
  const { data: tabs = [] } = useLoad(() => loadTabs(supplierCode));
  const [isGridOpen, setGridOpen] = useState(false);

  function openTab(position: number) {
    const headerData = tabs[position];
    if (!headerData?.url) return;
    const fullQuery = headerData.url.split('q=')[1];
    NavigationService.push('GeneralProductListPage', { fullQuery, headerData, title: supplierName, isSupplier: true });
  }

  function shopAll() {
    const fullQuery = `:supplierName:supplierName:${supplierName}`;
    if (supplierName) NavigationService.push('GeneralProductListPage', { fullQuery, title: supplierName });
  }

  return (
    <CategoryFrame
      title={supplierName || pageTitle}
      categories={tabs}
      isGridOpen={isGridOpen}
      onToggleGrid={() => setGridOpen(!isGridOpen)}
      onPressCategory={openTab}
    >
      <LandingPage
        code={supplierCode ? `/all-suppliers/s/${supplierCode}/${supplierName}` : undefined}
        landingPageType={LandingPageType.Supplier}
        showAppBar={false}
        supplierData={{ supplierCode, supplierName }}
        subCategoryOnPressWithCode={(code: string, viewAll?: boolean) =>
          selectedCategory && openSubCategory(code, selectedCategory, viewAll)
        }
        onPressShopAllLinkHandle={shopAll}
      />
    </CategoryFrame>
  );
}
