import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { Divider } from '@/ui/layout/Divider';
import { ListRow } from '@/ui/layout/ListRow';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { Stage } from './suggestion-search';

interface Props {
  stage: Stage;
  onChoose(index: number): void;
  onCannotFind(): void;
  /** Set when the list ends with a link to the map. */
  onGoToMap?(): void;
}

/** The content under the search field: the suggestions, or why there are none. */
export function SuggestionPanel({ stage: { kind, reply }, onChoose, onCannotFind, onGoToMap }: Props) {
  const wayOut = (key = 'address_suggestions_cannot_find_your_address') => (
    <Button kind="plain" isSmall label={I18n.translate(key)} onPress={onCannotFind} style={styles.wayOut} />
  );
  const message = (key: string) => (
    <>
      <CustomText role="alert" variant="body" color="textSecondary" style={styles.message}>
        {I18n.translate(key)}
      </CustomText>
      <Divider kind="inset" />
      {wayOut()}
    </>
  );

  if (kind === 'searchingError') return wayOut();
  if (kind === 'fetchingPlaceDetailsError') return message('address_suggestions_no_place_details_error_message');
  if (!reply) return null;
  if (!reply.addresses?.length) return message('address_suggestions_no_suggestions_dialog_message');
  return (
    <View aria-busy={kind === 'fetchingPlaceDetails'}>
      {reply.addresses.map(({ placeId, addressLine1 = '', country }, index) => (
        <View key={placeId ?? index} testID="address-suggestion">
          <ListRow
            shouldUxcamBlur
            icon={Images.mapPin()}
            title={addressLine1}
            description={country?.name}
            onPress={() => onChoose(index)}
          />
          <Divider kind="inset" />
        </View>
      ))}
      {onGoToMap && (
        <ListRow
          icon={Images.mapViewSuggestion()}
          title={I18n.translate('smart_address_map_view_cannot_find_location')}
          description={I18n.translate('smart_address_map_view_use_map_instead')}
          onPress={onGoToMap}
        />
      )}
      {wayOut(onGoToMap && 'enter_address_manually')}
    </View>
  );
}

const styles = StyleSheet.create({
  message: { padding: Spacing.base },
  wayOut: { alignSelf: 'center', margin: Spacing.base },
});
