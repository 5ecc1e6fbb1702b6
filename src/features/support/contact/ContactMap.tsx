import { useMemo, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { HuaweiDevice } from '@/config/huawei-device';
import { I18n } from '@/config/language/i18n';
import type { usePosition } from '@/flows/use-position';
import { openAddress } from '@/platform/open-address';
import { AppMap } from '@/ui/map/AppMap';
import { MapButton } from '@/ui/map/MapButton';
import type { MapHandle } from '@/ui/map/map-props';
import { regionAround } from '@/ui/map/region';
import { Sheet, SheetScrollView } from '@/ui/overlays/Sheet';
import { SheetGrip } from '@/ui/overlays/SheetGrip';
import { Images } from '@/ui/pictures/images';
import { Spacing } from '@/ui/tokens/design-tokens';
import { ContactUsStoreDetail } from './ContactUsStoreDetail';
import { type ContactPoint, distanceBetween, mapAddressOf } from './contact-points';

/** The visible span in degrees. */
const AROUND_POINT = 0.01;
const AROUND_SHOPPER = 0.05;

async function showInMaps(point: ContactPoint): Promise<void> {
  const system = HuaweiDevice.isHuaweiDevice() ? 'huawei' : Platform.OS;
  const isOpen = (await openAddress(mapAddressOf(point, system))) || (await openAddress(mapAddressOf(point, 'web')));
  if (!isOpen) Dialogs.showApiError();
}

interface Props {
  points: ContactPoint[];
  shopper: ReturnType<typeof usePosition>;
}

/** The contact points on a map, with the chosen one in a sheet of two heights. */
export function ContactMap({ points, shopper: { position, locate } }: Props) {
  const map = useRef<MapHandle>(null);
  const [chosen, setChosen] = useState(0);
  const [height, setHeight] = useState(0);
  const [snap, setSnap] = useState(1);
  const snapPoints = useMemo(() => [0.2, 0.56].map((share) => Math.round(height * share)), [height]);
  const point = points[chosen];
  if (!point) return null;

  async function showShopper(): Promise<void> {
    const found = position ?? (await locate());
    if (found) map.current?.moveTo(regionAround(found, AROUND_SHOPPER));
  }

  const markers = points.map(({ latitude, longitude, title = '' }, at) => ({
    id: String(at),
    coordinate: { latitude, longitude },
    title,
    label: String(at),
  }));
  return (
    // A covered screen reports no height.
    <View
      style={styles.fills}
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setHeight(layout.height)}
    >
      <View style={[styles.fills, { marginBottom: snapPoints[snap] }]}>
        {height > 0 && (
          <AppMap
            ref={map}
            region={regionAround(point, AROUND_POINT)}
            markers={markers}
            selectedId={String(chosen)}
            userPosition={position}
            onMarkerPress={(id) => setChosen(Number(id))}
            style={styles.fills}
          />
        )}
        <View style={styles.buttons}>
          <MapButton
            icon={Images.icon_my_position()}
            label={I18n.translate('storeLocator_button_myPosition')}
            onPress={showShopper}
          />
          <MapButton
            icon={Images.icon_directions()}
            label={I18n.translate('contact_us_button_openMap')}
            onPress={() => showInMaps(point)}
          />
        </View>
      </View>
      {height > 0 && (
        <Sheet
          index={1}
          snapPoints={snapPoints}
          enablePanDownToClose={false}
          backdropComponent={undefined}
          onChange={setSnap}
        >
          <SheetGrip />
          <SheetScrollView>
            <ContactUsStoreDetail dataList={{ ...point, km: position && distanceBetween(point, position) }} />
          </SheetScrollView>
        </Sheet>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fills: { flex: 1, overflow: 'hidden' },
  buttons: { position: 'absolute', left: Spacing.small, top: Spacing.small, gap: Spacing.smaller },
});
