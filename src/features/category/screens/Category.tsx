import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { I18n } from '@/config/language/i18n';
import { MarketHelper } from '@/config/market-helper';
import { offerReviewAchievement } from '@/features/reviews';
import { SearchHeader } from '@/features/search';
import { openCameraSearch } from '@/flows/open-camera-search';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { expressModeIcon } from '@/rules/bag/express-mode-icon';
import { MemberSession } from '@/session/member-session';
import { useShopChanges } from '@/session/use-shop-changes';
import { ask } from '@/store/ask';
import { BrandActions } from '@/store/brand/actions';
import { CategoryActions } from '@/store/category/actions';
import { dispatch, storeState } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { BackButton } from '@/ui/buttons/BackButton';
import { TopSafeArea } from '@/ui/layout/SafeArea';
import { TabPages } from '@/ui/layout/TabPages';
import { useOnFocus } from '@/ui/layout/use-on-focus';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { type Load, useLoad } from '@/ui/states/page-load';
import { SkeletonList } from '@/ui/states/Skeleton';
import { clipped } from '@/ui/tokens/clipped';
import { Colors, Theme } from '@/ui/tokens/design-tokens';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';
import BrandsPage from '../brands/BrandsPage';
import { LightStatusBar } from '../LightStatusBar';
import { CategoryPage } from '../tab/CategoryPage';
import { SceneTabs } from '../tab/SceneTabs';

type Props = ScreenProps<'Category' | 'CategoryPage'>;

const openSearch = () => NavigationService.navigate(FAScreenNameNPageTypes.search);
const searchByCamera = () => openCameraSearch();

async function loadCategories(): Promise<void> {
  const list = await ask(CategoryActions.getProductCategoryList);
  FaEventLog.sendCategoryProductListFAEventLog(list);
}

const loadBrands = () => ask(BrandActions.getBrandList);

function reportScene(index: number): void {
  const { category, brand } = storeState();
  if (index === 0) FaEventLog.sendCategoryProductListFAEventLog(category.categoryList);
  else {
    const brands = brand.brandList.map(({ code, name }) => ({ categoryCode: code, name }));
    FaEventLog.sendCategoryBrandListFAEventLog(brands);
  }
}

/** The brands that the shopper buys most. The tab stays mounted while they sign in or out elsewhere. */
function usePurchasedBrands(): void {
  /** Whose brands are shown. The empty text stands for a guest. */
  const member = useRef<string>(undefined);
  useOnFocus(() => {
    const memberNumber = MemberSession.getMemberNumber();
    if (memberNumber === member.current) return;
    member.current = memberNumber;
    dispatch(CategoryActions.getCategoryMostPurchasedBrand({ memberNumber: memberNumber || undefined }));
  });
}

/** The scene in front, and the function that opens another one. */
function useScene({ params }: Props['route']) {
  const [scene, setScene] = useState(params?.index ?? 0);
  // Another screen asks for a scene, also while the tab is open.
  const follow = useEffectEvent(() => {
    if (params?.index) setScene(params.index);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same scene may be asked for again
  useEffect(() => follow(), [params]);
  useOnFocus(() => {
    FaEventLog.sendFAEventLog(FaEventName.MENU_CATEGORY, {});
    reportScene(scene);
    follow();
  });
  function open(index: number) {
    if (index === scene) return;
    setScene(index);
    reportScene(index);
  }
  return [scene, open] as const;
}

/** In place of a list that is not in the store. */
function NoList({ load, text }: { load: Load; text: string }) {
  if (load.status === 'failed') return <LoadFailed isFault={load.isFault} onRetry={load.reload} />;
  return <EmptyState text={I18n.translate(text)} />;
}

/** The bar above the tabs: in the express layout with its logo, else with the search alone. */
function Header({ isExpress, isPage }: { isExpress: boolean; isPage: boolean }) {
  const logo = isExpress ? expressModeIcon('express_logo') : undefined;
  return (
    <>
      {!isExpress && <LightStatusBar />}
      <View style={isExpress && styles.expressTop}>
        <TopSafeArea />
      </View>
      {isExpress && (
        <View style={styles.express}>
          <BackButton style={styles.back} />
          {logo && <AppImage source={Images[logo]()} resizeMode="contain" style={styles.logo} />}
        </View>
      )}
      <View style={styles.searchRow}>
        {isPage && !isExpress && <BackButton color={Colors.whiteSeven} style={styles.backBeside} />}
        <SearchHeader
          isTextfieldEnable={false}
          isHKExpressLayout={isExpress}
          placeHolder={I18n.translate('category_search_placeholder')}
          onFocus={openSearch}
          onCameraBtnClick={searchByCamera}
          style={styles.search}
        />
      </View>
    </>
  );
}

/** How shoppers find their way: by categories, or by brands. */
export default function Category({ navigation, route }: Props) {
  useShopChanges();
  const hasCategories = useAppSelector(({ category }) => Boolean(category.categoryList?.length));
  const hasBrands = useAppSelector(({ brand }) => brand.brandList.length > 0);
  const categories = useLoad(loadCategories);
  const brands = useLoad(loadBrands);
  usePurchasedBrands();
  const [scene, openScene] = useScene(route);
  useEffect(() => offerReviewAchievement(navigation), [navigation]);

  const renderScene = ({ route: { key } }: { route: { key: string } }) => {
    if (key === 'category') {
      // The page has a placeholder of its own.
      if (hasCategories || categories.status === 'loading') return <CategoryPage />;
      return <NoList load={categories} text="category_label_empty" />;
    }
    if (hasBrands) return <BrandsPage />;
    if (brands.status === 'loading') return <SkeletonList count={8} style={styles.placeholder} />;
    return <NoList load={brands} text="category_brands_label_empty" />;
  };

  const isExpress = MarketHelper.isShowHKExpressLayout();
  const routes = [
    { key: 'category', title: I18n.translate('category_tab_category_text') },
    { key: 'brands', title: I18n.translate('category_tab_brands_text') },
  ];
  return (
    <View style={[styles.page, { backgroundColor: isExpress ? Colors.expressLayoutThemeBlue : Colors.black }]}>
      {/* Opened over another screen instead of in its tab, it needs a back button. */}
      <Header isExpress={isExpress} isPage={route.name === 'CategoryPage'} />
      <TabPages
        lazy
        style={clipped}
        // In a browser a swipe would move the page and leave the tab.
        swipeEnabled={Platform.OS !== 'web'}
        navigationState={{ index: scene, routes }}
        initialLayout={{ width: ScreenDimensions.screenWidth }}
        onIndexChange={openScene}
        renderTabBar={() => (
          <SceneTabs
            titles={routes.map(({ title }) => title)}
            selected={scene}
            onSelect={openScene}
            isExpress={isExpress}
          />
        )}
        renderScene={renderScene}
        pagerStyle={styles.scenes}
      />
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  page: { flex: 1 },
  expressTop: { minHeight: 10 },
  express: { height: zeplinSize(48), alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', left: 0, height: zeplinSize(48) },
  logo: { width: zeplinSize(95), height: zeplinSize(39) },
  searchRow: { flexDirection: 'row', alignItems: 'center', margin: 15 },
  backBeside: { height: zeplinSize(40), marginLeft: -15 },
  search: { flex: 1 },
  scenes: { backgroundColor: Colors.whiteSeven },
  placeholder: { flex: 1, padding: zeplinSize(16), backgroundColor: Colors.whiteSeven },
});
