import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { AppMap } from '@/ui/map/AppMap';
import { regionAround } from '@/ui/map/region';
import { Spacing } from '@/ui/tokens/design-tokens';

export interface MiniMapProps {
  latitude: number;
  longitude: number;
  shouldGoToAutoSuggestionMapView?(): void;
}

/** Degrees that the map spans. */
const SPAN = 0.002;

/** A static map of an address, with a button to move its pin. */
export default function FormViewMiniMap({ latitude, longitude, shouldGoToAutoSuggestionMapView }: MiniMapProps) {
  return (
    <View style={styles.block}>
      <AppMap
        isStill
        hasCentrePin
        region={regionAround({ latitude, longitude }, SPAN)}
        aria-label={I18n.translate('form_map_label')}
        style={styles.map}
      />
      <Button
        isSmall
        label={I18n.translate('smart_address_edit_map_location')}
        onPress={shouldGoToAutoSuggestionMapView}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: Spacing.small, borderRadius: Spacing.rounded.smaller, overflow: 'hidden' },
  map: { height: 120 },
  button: { position: 'absolute', right: Spacing.smaller, bottom: Spacing.smaller },
});
