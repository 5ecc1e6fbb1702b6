import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { StoreRecord } from '@/records/store';
import { MemberSession } from '@/session/member-session';
import { dispatch } from '@/store/current-store';
import { McouponActions } from '@/store/mcoupon/actions';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/layout/Screen';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import type { Region } from '@/ui/map/region';
import { Images } from '@/ui/pictures/images';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { usePickup } from '../pickup/use-pickup';
import type { StoreLocatorParams } from '../routes';
import { SearchHeader } from '../search/SearchHeader';
import { useLocator } from '../search/use-locator';
import { useFurtherPages } from '../search/use-store-pages';
import { StoreLocatorCard } from '../stores/StoreLocatorCard';
import { StoreMap } from '../stores/StoreMap';
import { storeKey } from '../stores/store-facts';

const MAP_TAB = 0;

function titleOf({ isCheckout, isShowSFLocker, productCode }: StoreLocatorParams): string {
  if (isShowSFLocker) return I18n.translate('storeLocator_title_chooseLocker');
  if (isCheckout) return I18n.translate('storeLocator_title_chooseStore');
  return I18n.translate(productCode ? 'storeLocator_title_stock' : 'storeLocator_title');
}

/** A store may have coupons for members who view it. */
function reportView({ name }: StoreRecord, { isCheckout, isFavouriteStoreLocator }: StoreLocatorParams): void {
  const counts = !isCheckout && (isFavouriteStoreLocator || marketFacts().rewardsStoreViews);
  if (counts && name && MemberSession.isLogin()) dispatch(McouponActions.postCouponReferStoreIsUsed(name));
}

/** The stores on a map and in a list. For a checkout, one of them is selected for the cart. */
export default function StoreLocator({ route, navigation }: ScreenProps<'store_locator'>) {
  const params = route.params ?? {};
  // The search is in the route, where the advanced search puts it too.
  const locator = useLocator(params, (search) => navigation.setParams({ search }));
  const { stores, facts, load, area } = locator;
  const pickup = usePickup(params, stores);
  const [tab, setTab] = useState(params.tabIdx ?? MAP_TAB);
  const [focusedKey, setFocusedKey] = useState<string>();
  /** The map's position since its last search, if the shopper has moved it. */
  const [movedTo, setMovedTo] = useState<Region>();
  // The map has no end to scroll to, and neither has a page whose stores are all out of stock.
  const needsMore = useFurtherPages(locator, tab === MAP_TAB || stores.length === 0);
  const focusedIndex = stores.findIndex((store) => storeKey(store) === focusedKey);

  function focus(store?: StoreRecord): void {
    setFocusedKey(store && storeKey(store));
    setMovedTo(undefined);
    setTab(MAP_TAB);
    if (!store) return;
    pickup.choose(store);
    reportView(store, params);
  }

  function searchArea(): void {
    locator.setArea(movedTo);
    focus();
  }

  function showShopper(): void {
    locator.searchNearby();
    focus();
  }

  function openAdvancedSearch(): void {
    locator.setArea(undefined);
    NavigationService.push('StoreAdvSearchPage', params);
  }

  return (
    <Screen
      testID="store-locator"
      title={titleOf(params)}
      actions={[
        {
          icon: Images.icon_store_filter(),
          label: I18n.translate('storeLocator_title_advancedSearch'),
          testId: TestIds.storeBtnFilter,
          onPress: openAdvancedSearch,
        },
      ]}
      header={
        <>
          <SearchHeader {...locator.header} />
          <TabsStrip
            titles={[I18n.translate('storeLocator_tab_map'), I18n.translate('storeLocator_tab_list')]}
            selected={tab}
            onSelect={setTab}
            testID={TestIds.storeBtnTab}
          />
        </>
      }
      // The map stays while its visible part is searched.
      load={area && tab === MAP_TAB && load.status === 'loading' ? undefined : load}
      scrolls={false}
      // Only the bare map ends above the home bar: a store's details scroll behind it, as the list does.
      reachesEnd={tab !== MAP_TAB || focusedIndex >= 0}
      isEmpty={load.status === 'ready' && stores.length === 0 && !needsMore && !locator.hasMoreFailed}
      empty={{
        picture: Images.icon_store_pic(),
        title: I18n.translate('storeLocator_label_noStore'),
        text: I18n.translate('storeLocator_label_noStoreHint'),
        button: { label: I18n.translate('storeLocator_button_showAll'), onPress: locator.clear },
      }}
      footer={
        params.isCheckout &&
        pickup.chosen && (
          <CustomText variant="captionStrong" numberOfLines={1} style={styles.chosen}>
            {I18n.translate('storeLocator_label_chosen', { R1: pickup.chosen.displayName ?? '' })}
          </CustomText>
        )
      }
      button={params.isCheckout && { label: I18n.translate('storeLocator_button_confirm'), onPress: pickup.confirm }}
    >
      {tab === MAP_TAB ? (
        <>
          <StoreMap
            {...facts}
            storeList={stores}
            storeDetailData={stores[focusedIndex]}
            area={area}
            isFavouriteStoreLocator={params.isFavouriteStoreLocator}
            onMarkerPress={focus}
            onGeoLocationPress={showShopper}
            onRegionChange={setMovedTo}
          />
          {movedTo && (
            <View style={styles.overMap}>
              <Button isSmall label={I18n.translate('storeLocator_button_searchArea')} onPress={searchArea} />
            </View>
          )}
        </>
      ) : (
        <StoreLocatorCard
          {...facts}
          dataList={stores}
          storeDetailIndex={Math.max(0, focusedIndex)}
          clickAction={focus}
          haveOption={params.isCheckout}
          selectedStore={pickup.chosen && storeKey(pickup.chosen)}
          optionClickAction={pickup.choose}
          loadMoreData={locator.hasMoreFailed ? undefined : locator.loadMore}
          isLoading={locator.isLoadingMore}
          footer={locator.hasMoreFailed ? <LoadFailed onRetry={locator.loadMore} /> : undefined}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  overMap: { position: 'absolute', top: Spacing.small, alignSelf: 'center' },
  chosen: { textAlign: 'center' },
});
