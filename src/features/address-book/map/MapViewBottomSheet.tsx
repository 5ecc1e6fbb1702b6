import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { ButtonField } from '@/ui/inputs/ButtonField';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  address: string;
  onAddressPress(): void;
  onCurrentPosition(): void;
}

/** The address under the pin, with the two other ways to find one. */
export const MapViewBottomSheet = ({ address, onAddressPress, onCurrentPosition }: Props) => (
  <View style={styles.sheet}>
    <ButtonField
      isRequired
      label={I18n.translate('smart_address_map_view_location')}
      text={address}
      icon={Images.icon_search()}
      onPress={onAddressPress}
      style={styles.address}
    />
    <CustomTouchableOpacity
      aria-label={I18n.translate('smart_address_map_view_current_position')}
      onPress={onCurrentPosition}
      style={styles.locate}
    >
      <AppImage source={Images.mapViewSuggestion()} style={styles.icon} />
    </CustomTouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  sheet: {
    paddingTop: Spacing.small,
    paddingLeft: Spacing.base,
    paddingRight: Spacing.smaller,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smallest,
  },
  address: { flex: 1 },
  locate: { width: Spacing.touch, height: Spacing.touch, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 36, height: 36 },
});
