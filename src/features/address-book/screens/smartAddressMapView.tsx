import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { AppMap } from '@/ui/map/AppMap';
import { formTitle } from '../form/form-title';
import { MapViewBottomSheet } from '../map/MapViewBottomSheet';
import { SmartAddressPopUpMsg } from '../map/SmartAddressPopUpMsg';
import { usePinnedPlace } from '../map/use-pinned-place';

/** Finds an address by a pin: the shopper moves the map below it. */
export default function SmartAddressMapView({ route, navigation }: ScreenProps<'smartAddressMapView'>) {
  const { params = {} } = route;
  const { appBarTitle = formTitle(false) } = params;
  const { map, region, place, status, pinAt, show, goToCurrentPosition } = usePinnedPlace(params);
  const address = place?.addressLine1 ?? params.initialValue ?? '';

  function confirmLocation(): void {
    // A second press comes after the page was closed.
    if (!place || !navigation.isFocused()) return;
    NavigationService.goBack();
    params.onResult?.(undefined, undefined, { data: place });
  }

  const search = () =>
    NavigationService.push('AddressSuggestionsPage', {
      appBarTitle,
      initialValue: address,
      context: place ? 'Regular' : params.context,
      onResult: (_suggestions, _index, { data }) => show(data),
      onCannotFindYourAddress() {
        NavigationService.goBack();
        params.onCannotFindYourAddress?.();
      },
    });

  return (
    <Screen
      title={appBarTitle}
      scrolls={false}
      button={{
        label: I18n.translate('smart_address_confirm_this_location'),
        onPress: confirmLocation,
        disabled: status !== 'ready',
      }}
    >
      <View style={styles.fills}>
        <AppMap
          ref={map}
          hasCentrePin
          region={region}
          onRegionChange={(centre) => pinAt(centre)}
          testID="address-map"
          style={styles.fills}
        />
        <SmartAddressPopUpMsg status={status} />
      </View>
      <MapViewBottomSheet address={address} onAddressPress={search} onCurrentPosition={goToCurrentPosition} />
    </Screen>
  );
}

const styles = StyleSheet.create({ fills: { flex: 1 } });
