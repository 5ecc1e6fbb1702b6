import { Component, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { wasAnswered } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { MarketHelper } from '@/config/market-helper';
import { offerReviewAchievement } from '@/features/reviews';
import { SearchHeader } from '@/features/search';
import { openCameraSearch } from '@/flows/open-camera-search';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { BrandListEntry, CategoryRecord } from '@/records/catalogue';
import { CartDeliveryHelper } from '@/rules/bag/cart-delivery-helper';
import { MemberSession } from '@/session/member-session';
import { withShopChanges } from '@/session/use-shop-changes';
import { BrandActions } from '@/store/brand/actions';
import { CategoryActions } from '@/store/category/actions';
import type { RootState } from '@/store/root-reducer';
import { BackButton } from '@/ui/buttons/BackButton';
import { TopSafeArea } from '@/ui/layout/SafeArea';
import { TabPages } from '@/ui/layout/TabPages';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { SkeletonList } from '@/ui/states/Skeleton';
import { clipped } from '@/ui/tokens/clipped';
import { Colors, Theme } from '@/ui/tokens/design-tokens';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';
import BrandsPage from '../brands/BrandsPage';
import { LightStatusBar } from '../LightStatusBar';
import CategoryPage from '../tab/CategoryPage';
import { OnFocus } from '../tab/OnFocus';
import { SceneTabs } from '../tab/SceneTabs';

interface Props extends ScreenProps<'Category' | 'CategoryPage'> {
  categoryList?: CategoryRecord[];
  brandList: BrandListEntry[];
  getProductCategoryList: typeof CategoryActions.getProductCategoryList;
  getCategoryMostPurchasedBrand: typeof CategoryActions.getCategoryMostPurchasedBrand;
  getBrandList: typeof BrandActions.getBrandList;
}

type Load = 'loading' | 'ready' | 'failed';

interface State {
  index: number;
  categories: Load;
  brands: Load;
  isFault?: boolean;
}

const openSearch = () => NavigationService.navigate(FAScreenNameNPageTypes.search);
const searchByCamera = () => openCameraSearch();

/** How shoppers find their way: by categories, or by brands. */
class Category extends Component<Props, State> {
  override state: State = { index: this.props.route.params?.index ?? 0, categories: 'loading', brands: 'loading' };

  /** Whose most purchased brands are shown. The empty text stands for a guest. */
  brandsOf?: string;

  override componentDidMount(): void {
    this.loadCategories();
    this.loadBrands();
    offerReviewAchievement(this.props.navigation);
  }

  /** Set while the tab is open: another screen requests the other scene. */
  override componentDidUpdate({ route }: Props): void {
    if (route.params !== this.props.route.params) this.followRoute();
  }

  loadCategories = (): void => {
    this.setState({ categories: 'loading' });
    this.props.getProductCategoryList(
      (list?: CategoryRecord[]) => {
        this.setState({ categories: 'ready' });
        FaEventLog.sendCategoryProductListFAEventLog(list);
      },
      (error) => this.setState({ categories: 'failed', isFault: wasAnswered(error) }),
    );
  };

  loadBrands = (): void => {
    this.setState({ brands: 'loading' });
    this.props.getBrandList(
      () => this.setState({ brands: 'ready' }),
      (error) => this.setState({ brands: 'failed', isFault: wasAnswered(error) }),
    );
  };

  /** The tab stays mounted while the shopper signs in or out elsewhere. */
  loadPurchasedBrands(): void {
    const memberNumber = MemberSession.getMemberNumber();
    if (memberNumber === this.brandsOf) return;
    this.brandsOf = memberNumber;
    this.props.getCategoryMostPurchasedBrand({ memberNumber: memberNumber || undefined });
  }

  onFocus = (): void => {
    this.loadPurchasedBrands();
    FaEventLog.sendFAEventLog(FaEventName.MENU_CATEGORY, {});
    this.reportScene(this.state.index);
    this.followRoute();
  };

  followRoute(): void {
    const { index } = this.props.route.params ?? {};
    if (index) this.setState({ index });
  }

  reportScene(index: number): void {
    const { categoryList, brandList } = this.props;
    if (index === 0) FaEventLog.sendCategoryProductListFAEventLog(categoryList);
    else FaEventLog.sendCategoryBrandListFAEventLog(brandList.map(({ code, name }) => ({ categoryCode: code, name })));
  }

  select = (index: number): void => {
    this.setState({ index });
    this.reportScene(index);
  };

  renderScene = ({ route }: { route: { key: string } }): ReactNode => {
    const { categoryList, brandList } = this.props;
    const { categories, brands, isFault } = this.state;
    if (route.key === 'category') {
      if (!categoryList?.length && categories === 'failed')
        return <LoadFailed isFault={isFault} onRetry={this.loadCategories} />;
      if (!categoryList?.length && categories === 'ready') {
        return <EmptyState text={I18n.translate('category_label_empty')} />;
      }
      return <CategoryPage />;
    }
    if (brandList.length > 0) return <BrandsPage />;
    if (brands === 'failed') return <LoadFailed isFault={isFault} onRetry={this.loadBrands} />;
    if (brands === 'ready') return <EmptyState text={I18n.translate('category_brands_label_empty')} />;
    return <SkeletonList count={8} style={styles.placeholder} />;
  };

  override render() {
    const { index } = this.state;
    const isExpress = MarketHelper.isShowHKExpressLayout();
    // Opened over another screen instead of in its tab, it needs a back button.
    const isPage = this.props.route.name === 'CategoryPage';
    const logo = isExpress ? CartDeliveryHelper.expressModeIcon('express_logo') : undefined;
    const ground = isExpress ? Colors.expressLayoutThemeBlue : Colors.black;
    const routes = [
      { key: 'category', title: I18n.translate('category_tab_category_text') },
      { key: 'brands', title: I18n.translate('category_tab_brands_text') },
    ];
    return (
      <View style={[styles.page, { backgroundColor: ground }]}>
        <OnFocus run={this.onFocus} />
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
        <TabPages
          lazy
          style={clipped}
          // In a browser a swipe would move the page and leave the tab.
          swipeEnabled={Platform.OS !== 'web'}
          navigationState={{ index, routes }}
          initialLayout={{ width: ScreenDimensions.screenWidth }}
          onIndexChange={this.select}
          renderTabBar={() => (
            <SceneTabs
              titles={routes.map(({ title }) => title)}
              selected={index}
              onSelect={this.select}
              isExpress={isExpress}
            />
          )}
          renderScene={this.renderScene}
          pagerStyle={styles.scenes}
        />
      </View>
    );
  }
}

export default connect(
  (state: RootState) => ({
    categoryList: state.category.categoryList,
    brandList: state.brand.brandList,
  }),
  {
    getProductCategoryList: CategoryActions.getProductCategoryList,
    getCategoryMostPurchasedBrand: CategoryActions.getCategoryMostPurchasedBrand,
    getBrandList: BrandActions.getBrandList,
  },
)(withShopChanges(Category));

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  page: { flex: 1 },
  expressTop: { minHeight: 10 },
  express: { height: zeplinSize(48), alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', left: 0, height: zeplinSize(48) },
  logo: { width: zeplinSize(95), height: zeplinSize(39) },
  searchRow: { flexDirection: 'row', alignItems: 'center', margin: 15, marginBottom: zeplinSize(8) },
  backBeside: { height: zeplinSize(40), marginLeft: -15 },
  search: { flex: 1 },
  scenes: { backgroundColor: Colors.whiteSeven },
  placeholder: { flex: 1, padding: zeplinSize(16), backgroundColor: Colors.whiteSeven },
});
