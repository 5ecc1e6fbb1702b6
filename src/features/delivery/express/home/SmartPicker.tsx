import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { FormViewMiniMap } from '@/features/dynamic-form';
import { IconButton } from '@/ui/buttons/IconButton';
import { ButtonField } from '@/ui/inputs/ButtonField';
import { isCoordinate } from '@/ui/map/region';
import { Images } from '@/ui/pictures/images';
import { Spacing } from '@/ui/tokens/design-tokens';
import { goToAutoSuggestion, goToAutoSuggestionMapView, type PlaceRequest } from './smart-address-navigation';

const AddressLine = ({ input, shouldGoToAutoSuggestion }: { input: string; shouldGoToAutoSuggestion(): void }) => (
  <ButtonField
    isRequired
    testID="express-address-line"
    label={I18n.translate('home_delivery_address_line_label')}
    text={input}
    icon={Images.icon_search()}
    onPress={shouldGoToAutoSuggestion}
    style={styles.field}
  />
);

/** A place from the suggestions or from the map. */
export function SmartPicker(request: PlaceRequest) {
  const position = { latitude: request.place?.latitude, longitude: request.place?.longitude };
  const openMap = () => goToAutoSuggestionMapView(request);
  return (
    <>
      {isCoordinate(position) && BuConfigFlags.isEnabelPhaseTwoSmartAddressMinMap() && (
        <FormViewMiniMap {...position} shouldGoToAutoSuggestionMapView={openMap} />
      )}
      <View style={styles.line}>
        <AddressLine
          input={request.place?.addressLine1 ?? ''}
          shouldGoToAutoSuggestion={() => goToAutoSuggestion(request)}
        />
        <IconButton
          icon={Images.iconStoreMapView()}
          label={I18n.translate('express_delivery_button_map')}
          onPress={openMap}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  field: { flex: 1 },
});
