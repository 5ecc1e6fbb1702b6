import { useMemo, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { SearchHeader } from '@/features/search';
import { NO_POSITION, useStorePages } from '@/features/store-locator';
import { useDeliveryChange } from '@/flows/use-delivery-change';
import { usePosition } from '@/flows/use-position';
import type { StoreRecord } from '@/records/store';
import { useAppSelector } from '@/store/use-app-selector';
import { IconButton } from '@/ui/buttons/IconButton';
import { DockedFoot } from '@/ui/layout/DockedFoot';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { Notice } from '../Notice';
import { currentPickupStore, pickUpAt } from './pick-up';
import { isPharmacyOpen, noFilter } from './pickup-rules';
import { macauLabel, StoreFilterSheet } from './StoreFilterSheet';
import { StoreResults } from './StoreResults';

export interface StorePickUpProps {
  isCheckout?: boolean;
  isHomePageCall?: boolean;
  /** Lists stores with a pharmacy, and says so when the chosen store's pharmacy is closed. */
  isPharmacyOnly?: boolean;
  /** A parent whose back button ends a search controls this flag; otherwise the page does. */
  isSearching?: boolean;
  handleSeaching?(isSearching: boolean): void;
}

/** The choice of the store at which express orders are collected. It fills the space under a top bar. */
export default function StorePickUpPage({
  isCheckout,
  isHomePageCall,
  isPharmacyOnly = false,
  ...owner
}: StorePickUpProps) {
  const own = useState(false);
  const [isSearching, setSearching] = owner.handleSeaching ? [owner.isSearching, owner.handleSeaching] : own;
  const [typed, setTyped] = useState('');
  const [keyword, setKeyword] = useState('');
  const [placeFilter, setPlaceFilter] = useState(noFilter);
  const [isOpenedFilter, setOpenedFilter] = useState(false);
  const [isMapView, setMapView] = useState(false);
  const { isSettled, position } = usePosition();

  const filter = {
    keyword,
    region: placeFilter.area,
    district: placeFilter.district,
    isMacauCCE: placeFilter.territory === macauLabel(),
    latitude: position?.latitude ?? NO_POSITION,
    longitude: position?.longitude ?? NO_POSITION,
    service: isPharmacyOnly ? 'P' : undefined,
    isCheckout,
    isHomePageCall,
  };
  const pages = useStorePages(isSettled ? filter : undefined);
  const stores = useMemo(() => pages.stores.filter((store) => store.pickupExpressEligible), [pages.stores]);

  // The shopper's own choice stays during further pages and searches.
  const [pressed, setPressed] = useState<StoreRecord>();
  const current = useAppSelector(currentPickupStore);
  const chosen = pressed ?? stores.find(({ name }) => name === current);

  function search(text: string): void {
    Keyboard.dismiss();
    setKeyword(text.trim());
    setSearching(false);
  }

  function type(text: string): void {
    setTyped(text);
    setSearching(text !== '');
    if (text === '') setKeyword('');
  }

  function showAll(): void {
    setKeyword('');
    setPlaceFilter(noFilter);
  }

  const submit = useDeliveryChange();
  function confirm(): void {
    const pickUp = () => chosen && submit(() => pickUpAt(chosen, isPharmacyOnly));
    if (!chosen) Dialogs.showLocal('stock_pickup_non_select_store');
    else if (!isPharmacyOnly || isPharmacyOpen(chosen, new Date())) void pickUp();
    else {
      Dialogs.showLocalWithTitle('vaz2uz_pharmacy_out_of_service_title', 'vaz2uz_pharmacy_out_of_service_message', {
        onOneBtnPress: pickUp,
      });
    }
  }

  const isFiltered = Boolean(placeFilter.area || filter.isMacauCCE);
  return (
    <View style={styles.fills}>
      <Notice />
      <View style={styles.bar}>
        <SearchHeader
          isShowCameraBtn={false}
          placeHolder={I18n.translate('express_delivery_search_by_street_name')}
          placeholderTextColor={Palette.textMuted}
          value={isSearching ? typed : keyword}
          onTyping={type}
          onSearch={search}
          style={styles.field}
        />
        {!isSearching && (
          <>
            <IconButton
              icon={Images.icon_store_filter()}
              label={I18n.translate('store_pick_up_filter')}
              testId={TestIds.deliveryBtnfilter}
              onPress={() => setOpenedFilter(true)}
              style={isFiltered && styles.active}
            />
            <IconButton
              icon={isMapView ? Images.iconStoreListView() : Images.iconStoreMapView()}
              label={I18n.translate(isMapView ? 'express_delivery_button_listView' : 'express_delivery_button_mapView')}
              onPress={() => setMapView(!isMapView)}
            />
          </>
        )}
      </View>
      <View style={[styles.fills, styles.results]}>
        {!isSearching && (
          <StoreResults
            {...{ pages, stores, chosen, position, isMapView }}
            onChoose={setPressed}
            onShowAll={keyword || isFiltered ? showAll : undefined}
          />
        )}
      </View>
      <DockedFoot
        footer={
          !isSearching &&
          !isMapView &&
          chosen && (
            <CustomText testID="chosen-store" variant="bodyStrong" numberOfLines={1} style={styles.chosen}>
              {chosen.displayName ?? chosen.name}
            </CustomText>
          )
        }
        button={
          isSearching
            ? { label: I18n.translate('storePickUp_button_search'), onPress: () => search(typed) }
            : {
                label: I18n.translate('express_delivery_pick_up_at_this_store'),
                testId: 'express-pick-up',
                onPress: confirm,
              }
        }
      />
      {isOpenedFilter && (
        <StoreFilterSheet
          territory={placeFilter.territory}
          isCheckout={isCheckout}
          onClose={() => setOpenedFilter(false)}
          onSearch={(narrowed) => {
            setPlaceFilter(narrowed);
            setOpenedFilter(false);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fills: { flex: 1 },
  results: { overflow: 'hidden' },
  bar: { minHeight: 60, paddingHorizontal: Spacing.smaller, flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1, marginHorizontal: Spacing.smaller },
  active: { borderRadius: Spacing.touch / 2, backgroundColor: Palette.accentTint },
  chosen: { textAlign: 'center' },
});
