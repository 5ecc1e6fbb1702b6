import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CategoryDetailHeader, CategoryTopBar, openSubCategory, TabGrid } from '@/features/category';
import { LandingPage } from '@/features/content';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { SupplierTreeLink } from '@/records/catalogue';
import { LandingPageType } from '@/rules/content/landing-page-type';
import { ask } from '@/store/ask';
import { CategoryActions } from '@/store/category/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { useLoad } from '@/ui/states/page-load';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { supplierTabs } from '../blocks/supplier/supplier-rules';

async function loadTabs(supplierCode: string | undefined) {
  if (!supplierCode) return [];
  const tree = await ask<{ secondLevelLinks?: SupplierTreeLink[] } | undefined>((done, failed) =>
    CategoryActions.getSupplierCategoryTree(supplierCode, done, failed),
  );
  return supplierTabs(tree?.secondLevelLinks);
}

/** The shop of a supplier: its categories, and the editors' content. Without categories the rest is still shown. */
export default function PdpSupplierLandingPage({ route, navigation }: ScreenProps<'PdpSupplierLandingPage'>) {
  const { supplierCode, supplierName = '', selectedCategory } = route.params ?? {};
  const pageTitle = useAppSelector((state) => state.appDecorate.pageAdaptedData?.title);
  const { data: tabs = [] } = useLoad(() => loadTabs(supplierCode), supplierCode);
  const [isShowSubHeader, setIsShowSubHeader] = useState(false);

  function openTab(position: number) {
    const headerData = tabs[position];
    if (!headerData?.url) return;
    const fullQuery = headerData.url.split('q=')[1];
    NavigationService.push('GeneralProductListPage', { fullQuery, headerData, title: supplierName, isSupplier: true });
  }

  function shopAll() {
    const fullQuery = `:supplierName:supplierName:${supplierName}`;
    if (supplierName) NavigationService.navigate('GeneralProductListPage', { fullQuery, title: supplierName });
  }

  return (
    <View style={styles.page}>
      <CategoryTopBar title={supplierName || pageTitle} />
      <View style={styles.body}>
        {tabs.length > 0 && (
          <CategoryDetailHeader
            headerData={tabs}
            onTabBtnClick={openTab}
            isShowSubHeader={isShowSubHeader}
            onMoreBtnClick={() => setIsShowSubHeader(!isShowSubHeader)}
          />
        )}
        <View style={styles.panel}>
          <LandingPage
            navigation={navigation}
            code={supplierCode ? `/all-suppliers/s/${supplierCode}/${supplierName}` : undefined}
            landingPageType={LandingPageType.Supplier}
            showAppBar={false}
            supplierData={{ supplierCode, supplierName }}
            subCategoryOnPressWithCode={(code: string, viewAll?: boolean) =>
              selectedCategory && openSubCategory(code, selectedCategory, viewAll)
            }
            onPressShopAllLinkHandle={shopAll}
          />
        </View>
        {isShowSubHeader && <TabGrid tabs={tabs} onPress={openTab} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.action },
  body: { flex: 1 },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: Spacing.rounded.base,
    borderTopRightRadius: Spacing.rounded.base,
    backgroundColor: Palette.surface,
  },
});
