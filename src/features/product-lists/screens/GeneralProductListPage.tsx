import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import { storeState } from '@/store/current-store';
import { ScreenBar } from '@/ui/layout/ScreenBar';
import { AppImage } from '@/ui/media/AppImage';
import { OrderHistoryImages } from '@/ui/pictures/orders';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Palette, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { ProductList } from '../list/ProductList';
import type { ProductListPageParams } from '../routes';
import { NununiHelper } from '../tile/nununi-helper';
import { searchedWords, titleOfSearch } from './list-title';
import { SupplierTabs } from './SupplierTabs';

type Breadcrumbs = ProductSearchResult['breadcrumbs'];

/** A page of the tag service, which a link opens as an ordinary list. */
const isTagPage = ({ isAwooNununi, isFromDeeplink }: ProductListPageParams) => Boolean(isAwooNununi) && !isFromDeeplink;

/**
 * The title of a list: given by the caller, or found in its first answer, or the words of its query. Null once an answer
 * has no name for it.
 */
function useTitle(params: ProductListPageParams) {
  const [title, setTitle] = useState<string | null | undefined>(params.title || params.nununiSelectedTag);
  function gotBreadcrumbs(breadcrumbs: Breadcrumbs, products?: ProductWsDTO[]) {
    const { category, brand } = storeState();
    const sources = { products, categories: category.categoryList, brands: brand.brandList };
    setTitle((known) => known || titleOfSearch(breadcrumbs, params, sources) || null);
  }
  const unnamed = title === null ? I18n.translate('plp_title_products') : '';
  return { title: title || searchedWords(params.fullQuery) || unnamed, setTitle, gotBreadcrumbs };
}

function NothingBought() {
  return (
    <View style={styles.empty}>
      <AppImage source={OrderHistoryImages.ic_no_orders()} style={styles.picture} />
      <CustomText {...TestIds.testID(TestIds.myBagTextEmpty)} style={styles.text}>
        {I18n.translate('first_time_buy_again_no_record')}
      </CustomText>
    </View>
  );
}

interface ListProps {
  params: ProductListPageParams;
  gotBreadcrumbs: (breadcrumbs: Breadcrumbs, products?: ProductWsDTO[]) => void;
  /** Another tag was chosen on the page of a tag. */
  onTag: (tag?: string) => void;
}

function List({ params, gotBreadcrumbs, onTag }: ListProps) {
  const { title, queryString, buyItAgainListRowData, isSupplier, headerData, nununiSelectedTag, ...search } = params;
  const common = {
    query: queryString,
    showFilterBar: true,
    handleIPhoneXPaddingBottom: true,
    isEnableLoading: false,
    // The bag's tab is not on this page.
    addToCartAnimation: false,
    gotBreadcrumbs,
    style: isTagPage(params) || isSupplier ? styles.ground : [styles.ground, styles.rounded],
  };
  if (isTagPage(params)) {
    return (
      <ProductList
        {...common}
        {...search}
        isAwooNununi
        awooNununiRelatedKeywordStyle="above"
        awooSearchCategory={title}
        selectedKeywords={nununiSelectedTag?.split(' ')}
        // Without the service the shop searches the tag's words, with its own sorts.
        sortData={BuConfigFlags.isTagServicePageOn() ? NununiHelper.nununiProductListSortingList() : undefined}
        onRelatedKeywordClick={({ display }) => onTag(display)}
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

/** One list of products on a separate page, for any caller. */
export default function GeneralProductListPage({
  route: { params },
}: ScreenProps<'GeneralProductListPage' | 'nununi_landing_page'>) {
  const { title, setTitle, gotBreadcrumbs } = useTitle(params);
  const hasNothing = params.type === 'isBuyAgain' && !params.buyItAgainListRowData?.products?.length;
  const isWhite = isTagPage(params);
  const reportOpening = useEffectEvent(() => {
    const page = FaEventName.PRODUCT_CATEGORY_LISTING_PAGE;
    FaEventLog.sendFAEventLog(FaEventName.SCREEN_VIEW, { page, eventLabel: params.category });
  });
  useEffect(() => reportOpening(), []);
  return (
    <View style={styles.page}>
      {!isWhite && <View style={styles.band} />}
      <ScreenBar
        title={params.couponHeader ? I18n.translate('plp_title_eCoupon') : title}
        tone={isWhite ? 'white' : 'petrol'}
        showBag
      />
      <View style={styles.list}>
        {hasNothing ? <NothingBought /> : <List params={params} gotBreadcrumbs={gotBreadcrumbs} onTag={setTitle} />}
      </View>
    </View>
  );
}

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
