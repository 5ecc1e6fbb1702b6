import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { isMacauCCEEnable } from '@/rules/bag/delivery-class';
import { dispatch } from '@/store/current-store';
import { StoreRegionActions } from '@/store/store-region/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { PickerInput } from '@/ui/inputs/PickerInput';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { areasOf, noFilter, type PlaceFilter } from './pickup-rules';

interface Props {
  territory: string;
  isCheckout?: boolean;
  onSearch(filter: PlaceFilter): void;
  onClose(): void;
}

export const macauLabel = () => I18n.translate('storeLocator_picker_region_macau');

/** Filters the stores by an area and a district. It is open while it is rendered, and starts with all areas. */
export function StoreFilterSheet({ territory, isCheckout, onSearch, onClose }: Props) {
  const [filter, setFilter] = useState({ ...noFilter, territory });
  const market = useAppSelector((state) => state.store.region);
  const { storeListRegionResponse, error } = useAppSelector((state) => state.storeRegionList);
  const regions = storeListRegionResponse?.data ?? {};
  const hasMacau = useAppSelector(isMacauCCEEnable);
  const label = (withMacau: string, without: string) => I18n.translate(hasMacau ? withMacau : without);

  useEffect(() => {
    dispatch(StoreRegionActions.getStoreRegionList({ isCheckout }));
  }, [isCheckout]);

  const areas = areasOf(market, regions, filter.territory, macauLabel());
  const hasFailed = Boolean(error) && areas.length === 0;
  return (
    <ModalSheet
      isOpen
      title={I18n.translate('store_pick_up_filter')}
      onClose={onClose}
      button={{ label: I18n.translate('checkout_clickCollectFilter_button_search'), onPress: () => onSearch(filter) }}
    >
      <View>
        {hasMacau && (
          <PickerInput
            label={I18n.translate('checkout_clickCollectFilter_express_label_region')}
            data={[I18n.translate('storeLocator_picker_region_hk'), macauLabel()]}
            value={filter.territory}
            onChangeText={(chosen) => setFilter({ ...noFilter, territory: chosen })}
          />
        )}
        <PickerInput
          label={label('checkout_clickCollectFilter_express_label_area', 'checkout_clickCollectFilter_label_region')}
          data={areas}
          value={filter.area}
          disabled={areas.length === 0 && !hasFailed}
          error={hasFailed ? I18n.translate('express_delivery_list_failed') : undefined}
          onOpen={() => hasFailed && dispatch(StoreRegionActions.getStoreRegionList({ isCheckout }))}
          onChangeText={(area) => setFilter({ ...filter, area, district: '' })}
        />
        <PickerInput
          label={label(
            'checkout_clickCollectFilter_express_label_district',
            'checkout_clickCollectFilter_label_province',
          )}
          data={regions[filter.area]}
          value={filter.district}
          disabled={!filter.area}
          onChangeText={(district) => setFilter({ ...filter, district })}
        />
      </View>
    </ModalSheet>
  );
}
