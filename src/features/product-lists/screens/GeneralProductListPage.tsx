import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import type { BrandListEntry, CategoryRecord } from '@/records/catalogue';
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import type { RootState } from '@/store/root-reducer';
import { ScreenBar } from '@/ui/layout/ScreenBar';
import { AppImage } from '@/ui/media/AppImage';
import { OrderHistoryImages } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Palette, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { ProductList } from '../list/ProductList';
import type { ProductListPageParams } from '../routes';
import { NununiHelper } from '../tile/nununi-helper';
import { searchedWords, titleOfSearch } from './list-title';
import { SupplierTabs } from './SupplierTabs';

interface Props extends ScreenProps<'GeneralProductListPage' | 'nununi_landing_page'> {
  categories?: CategoryRecord[];
  brands: BrandListEntry[];
}

interface State {
  params: ProductListPageParams;
  /** Counts the parameters that the page was opened with. */
  visit: number;
  title?: string;
  /** The answer has arrived, and does not contain the list's name either. */
  isUnnamed?: boolean;
}

const none: ProductListPageParams = {};

/** One list of products on a separate page, for any caller. */
class GeneralProductListPage extends Component<Props, State> {
  override state: State = { params: none, visit: 0 };

  /** Opened again with other parameters it is another page. */
  static getDerivedStateFromProps({ route: { params } }: Props, state: State): Partial<State> | null {
    if (params === state.params && state.visit > 0) return null;
    const title = params.title || params.nununiSelectedTag || searchedWords(params.fullQuery);
    return { params, visit: state.visit + 1, title, isUnnamed: false };
  }

  override componentDidMount(): void {
    const page = FaEventName.PRODUCT_CATEGORY_LISTING_PAGE;
    FaEventLog.sendFAEventLog(FaEventName.SCREEN_VIEW, { page, eventLabel: this.state.params.category });
  }

  gotBreadcrumbs = (breadcrumbs: ProductSearchResult['breadcrumbs'], products?: ProductWsDTO[]): void => {
    const { categories, brands } = this.props;
    const title = this.state.title || titleOfSearch(breadcrumbs, this.state.params, { products, categories, brands });
    if (title !== this.state.title || !title) this.setState({ title, isUnnamed: !title });
  };

  renderList(): ReactNode {
    const { title, queryString, buyItAgainListRowData, isSupplier, headerData, nununiSelectedTag, ...search } =
      this.state.params;
    const common = {
      query: queryString,
      showFilterBar: true,
      handleIPhoneXPaddingBottom: true,
      isEnableLoading: false,
      // The bag's tab is not on this page.
      addToCartAnimation: false,
      gotBreadcrumbs: this.gotBreadcrumbs,
      style: this.isTagPage() || isSupplier ? styles.ground : [styles.ground, styles.rounded],
    };
    if (this.isTagPage()) {
      return (
        <ProductList
          {...common}
          {...search}
          isAwooNununi
          awooNununiRelatedKeywordStyle="above"
          awooSearchCategory={title}
          selectedKeywords={nununiSelectedTag?.split(' ')}
          sortData={NununiHelper.nununiProductListSortingList()}
          isShowFilter={false}
        />
      );
    }
    if (isSupplier && headerData) {
      return <SupplierTabs shop={headerData} list={{ ...common, otherQuery: search.otherQuery }} />;
    }
    return (
      <ProductList
        {...common}
        {...search}
        listTitle={title}
        awooSearchCategory={title}
        awooNununiRelatedKeywordStyle={search.isAwooNununi ? 'below' : undefined}
        rawProductData={buyItAgainListRowData?.products}
        isShowSort={!buyItAgainListRowData}
        isShowFilter={!buyItAgainListRowData}
      />
    );
  }

  isTagPage(): boolean {
    const { isAwooNununi, isFromDeeplink } = this.state.params;
    return Boolean(isAwooNununi) && !isFromDeeplink;
  }

  renderNothingBought() {
    return (
      <View style={styles.empty}>
        <AppImage source={OrderHistoryImages.ic_no_orders()} style={styles.picture} />
        <CustomText {...TestIds.testID(TestIds.myBagTextEmpty)} style={styles.text}>
          {I18n.translate('first_time_buy_again_no_record')}
        </CustomText>
      </View>
    );
  }

  override render() {
    const { params, title = '', visit, isUnnamed } = this.state;
    const isBuyAgain = params.type === 'isBuyAgain';
    const isWhite = this.isTagPage();
    const shownTitle = isUnnamed ? I18n.translate('plp_title_products') : title;
    return (
      <View style={styles.page}>
        {!isWhite && <View style={styles.band} />}
        <ScreenBar
          title={params.couponHeader ? I18n.translate('plp_title_eCoupon') : shownTitle}
          tone={isWhite ? 'white' : 'petrol'}
          showBag
        />
        <View key={visit} style={styles.list}>
          {isBuyAgain && !params.buyItAgainListRowData?.products?.length
            ? this.renderNothingBought()
            : this.renderList()}
        </View>
      </View>
    );
  }
}

export default connect((state: RootState) => ({
  categories: state.category.categoryList,
  brands: state.brand.brandList,
}))(GeneralProductListPage);

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  // The bar's colour continues behind the list's rounded corners.
  band: { position: 'absolute', top: 0, width: '100%', height: zeplinSize(130), backgroundColor: Palette.action },
  list: { flex: 1 },
  ground: { backgroundColor: Colors.whiteTwo },
  rounded: {
    overflow: 'hidden',
    borderTopLeftRadius: Spacing.rounded.base,
    borderTopRightRadius: Spacing.rounded.base,
  },
  empty: {
    flex: 1,
    backgroundColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
    padding: zeplinSize(32),
  },
  picture: { width: zeplinSize(160), height: zeplinSize(160) },
  text: {
    marginTop: zeplinSize(16),
    fontSize: Typography.zeplin.font16,
    color: Colors.brownishGrey,
    textAlign: 'center',
  },
});
