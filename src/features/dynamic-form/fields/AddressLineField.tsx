import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { ButtonField } from '@/ui/inputs/ButtonField';
import { isCoordinate } from '@/ui/map/region';
import { Images } from '@/ui/pictures/images';
import { Spacing } from '@/ui/tokens/design-tokens';
import { FormViewMiniMap } from './lazy-widgets';
import { lookOf } from './look';
import { TextField } from './TextField';
import { type FieldWidgetProps, useFieldExtras } from './widget';

/** The street of an address: typed, or a button for the suggestions where the screen offers them. The pin is below. */
export function AddressLineField(props: FieldWidgetProps) {
  const { shouldGoToAutoSuggestion, shouldGoToAutoSuggestionMapView, goToManuallyEnterAddress, ...map } =
    useFieldExtras();
  const point = { latitude: map.displayLatitude ?? Number.NaN, longitude: map.displayLongitude ?? Number.NaN };
  const search = shouldGoToAutoSuggestion ?? shouldGoToAutoSuggestionMapView;
  return (
    <>
      {search ? (
        <ButtonField
          {...lookOf(props)}
          ref={props.ref}
          text={props.value}
          icon={Images.icon_search()}
          onPress={() => search(props.value)}
        />
      ) : (
        <TextField {...props} />
      )}
      {map.shouldShowMiniMap && isCoordinate(point) && (
        <FormViewMiniMap {...point} shouldGoToAutoSuggestionMapView={shouldGoToAutoSuggestionMapView} />
      )}
      {goToManuallyEnterAddress && (
        <Button
          kind="plain"
          isSmall
          label={I18n.translate('address_suggestions_cannot_find_your_address')}
          onPress={goToManuallyEnterAddress}
          style={styles.link}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-end', marginBottom: Spacing.smaller } });
