import { useEffect, useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { StoreLocatorCard, StoreMap } from '@/features/store-locator';
import { NavigationService } from '@/navigation/navigation-service';
import type { StoreRecord } from '@/records/store';
import { dispatch } from '@/store/current-store';
import { StoreListActions } from '@/store/store-list/actions';
import { Screen } from '@/ui/layout/Screen';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { Images } from '@/ui/pictures/images';
import { StoreLocatorAppBar } from '../click-collect/StoreLocatorAppBar';

const SAMPLE_PRODUCT = '11522';
const sampleStores: StoreRecord[] = [37.78825, 37.78925].map((latitude, displayKey) => ({
  name: `sample-${displayKey}`,
  displayName: 'Tolvary',
  displayKey,
  geoPoint: { latitude, longitude: -122.4324 },
}));
const sampleArea = { latitude: 37.78825, longitude: -122.4324, latitudeDelta: 0.01, longitudeDelta: 0.01 };

const text = (name: string) => I18n.translate(`checkout_clickCollectStoreLocator_${name}`);

/** The layout of a store picker, with sample content. Only its filter opens it: pickups use the store locator. */
export default function CheckoutClickCollectStoreLocator() {
  const [index, setIndex] = useState(0);
  useEffect(() => {
    dispatch(StoreListActions.getStoreListWithEntriesAvailability({ productCode: SAMPLE_PRODUCT }));
  }, []);
  return (
    <Screen
      title={I18n.translate('storeLocator_title_chooseStore')}
      actions={[
        {
          icon: Images.icon_store_filter(),
          label: I18n.translate('storeLocator_title_advancedSearch'),
          onPress: () => NavigationService.push('CheckoutClickCollectFilter'),
        },
      ]}
      header={
        <>
          <StoreLocatorAppBar hint={text('label_searchByStreetName')} />
          <TabsStrip titles={[text('tabButton_map'), text('tabButton_list')]} selected={index} onSelect={setIndex} />
        </>
      }
      scrolls={false}
      button={{ label: text('button_standardDelivery') }}
    >
      {index === 0 ? <StoreMap storeList={sampleStores} area={sampleArea} /> : <StoreLocatorCard dataList={[]} />}
    </Screen>
  );
}
