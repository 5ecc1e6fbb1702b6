import { useMemo, useRef, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { openAddress } from '@/platform/open-address';
import type { StoreRecord } from '@/records/store';
import { useBottomInset } from '@/ui/layout/use-insets';
import { AppMap } from '@/ui/map/AppMap';
import { MapButton } from '@/ui/map/MapButton';
import type { MapHandle } from '@/ui/map/map-props';
import { type Coordinate, isCoordinate, type Region, regionAround } from '@/ui/map/region';
import { Sheet, SheetScrollView } from '@/ui/overlays/Sheet';
import { SheetGrip } from '@/ui/overlays/SheetGrip';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { Spacing } from '@/ui/tokens/design-tokens';
import { mapFocus } from './map-focus';
import { StoreDetail } from './StoreDetail';
import { positionOf, type SearchFacts, sortStores, storeKey, storeNumber } from './store-facts';

interface Props extends SearchFacts {
  storeList: StoreRecord[];
  /** The store in the middle of the map, which the sheet describes. */
  storeDetailData?: StoreRecord;
  /** The map's region while no store is focused. */
  area?: Region;
  onMarkerPress?(store: StoreRecord, index: number): void;
  onGeoLocationPress?(): void;
  onRegionChange?(region: Region): void;
  /** The sheet opens a little higher. */
  isFavouriteStoreLocator?: boolean;
  /** No buttons for position and directions. */
  isStorePickUpPage?: boolean;
}

/** The part of the map above the open sheet: enough for its two buttons. */
const LEAST_MAP = 2 * Spacing.touch + 3 * Spacing.smaller;

async function showDirections({ latitude, longitude }: Coordinate): Promise<void> {
  const service =
    Platform.OS === 'ios' ? 'https://maps.apple.com/?daddr=' : 'https://www.google.com/maps/dir/?api=1&destination=';
  if (!(await openAddress(`${service}${latitude},${longitude}`))) Dialogs.showApiError();
}

/** Stores on a map, with the focused one in a sheet of two heights. It fills the view that it stands in. */
export function StoreMap({ storeList, storeDetailData: focused, area, ...props }: Props) {
  const stores = useMemo(() => sortStores(storeList), [storeList]);
  const shopper = positionOf(props);
  const map = useRef<MapHandle>(null);
  /** Follows the sheet: 0 at its lower height, 1 at its upper. */
  const fall = useSharedValue(0);
  const [height, setHeight] = useState(0);

  const display = useWindowDimensions().height;
  const inset = useBottomInset();
  const lower = Math.round(display * 0.25) + inset;
  const wanted = Math.round(display * 0.5) + inset + (props.isFavouriteStoreLocator ? 50 : 0);
  const upper = Math.max(lower + 1, Math.min(wanted, height - LEAST_MAP));
  const snapPoints = useMemo(() => [lower, upper], [lower, upper]);
  const travel = focused ? upper - lower : 0;
  const rise = useAnimatedStyle(() => ({ transform: [{ translateY: -travel * Math.max(0, fall.value) }] }), [travel]);

  const indexOf = (key: string) => stores.findIndex((store) => storeKey(store) === key);
  const markers = stores.flatMap((store, index) =>
    isCoordinate(store.geoPoint)
      ? {
          id: storeKey(store),
          coordinate: store.geoPoint,
          title: store.displayName ?? '',
          label: storeNumber(store, index),
        }
      : [],
  );
  const destination = focused?.geoPoint;

  function showShopper() {
    if (shopper) map.current?.moveTo(regionAround(shopper));
    props.onGeoLocationPress?.();
  }

  return (
    <View
      testID={TestIds.viewMap}
      style={styles.fills}
      // A covered screen reports no height.
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setHeight(layout.height)}
    >
      <View style={[styles.fills, focused && { marginBottom: lower }]}>
        <AppMap
          ref={map}
          region={(!focused && area) || mapFocus(stores, focused, shopper)}
          markers={markers}
          selectedId={focused && storeKey(focused)}
          userPosition={shopper}
          onMarkerPress={(key) => props.onMarkerPress?.(stores[indexOf(key)] as StoreRecord, indexOf(key))}
          onRegionChange={props.onRegionChange}
          style={styles.fills}
        />
        {!props.isStorePickUpPage && (
          <Animated.View style={[styles.buttons, rise]}>
            <MapButton
              icon={Images.icon_my_position()}
              label={I18n.translate('storeLocator_button_myPosition')}
              testId={TestIds.btnGetLocation}
              onPress={showShopper}
            />
            {isCoordinate(destination) && (
              <MapButton
                icon={Images.icon_directions()}
                label={I18n.translate('storeLocator_button_directions')}
                testId={TestIds.btnGetMaps}
                onPress={() => showDirections(destination)}
              />
            )}
          </Animated.View>
        )}
      </View>
      {focused && height > 0 && (
        <Sheet snapPoints={snapPoints} enablePanDownToClose={false} backdropComponent={undefined} animatedIndex={fall}>
          <SheetGrip />
          <SheetScrollView contentContainerStyle={{ paddingBottom: inset }}>
            <StoreDetail {...props} dataList={focused} dataIndex={Math.max(0, indexOf(storeKey(focused)))} />
          </SheetScrollView>
        </Sheet>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fills: { flex: 1, overflow: 'hidden' },
  buttons: { position: 'absolute', left: Spacing.small, bottom: Spacing.largest, gap: Spacing.smaller },
});
