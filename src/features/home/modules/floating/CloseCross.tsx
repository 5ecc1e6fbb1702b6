import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Colors } from '@/ui/tokens/design-tokens';

/** Hides a floating button. */
export const CloseCross = ({ onPress }: { onPress: () => void }) => (
  <CustomTouchableOpacity
    aria-label={I18n.translate('home_floating_button_close')}
    hitSlop={{ top: 8, left: 8, right: 8 }}
    onPress={onPress}
    style={styles.cross}
  >
    <AppImage source={Images.button_bigCross_black()} resizeMode="contain" style={styles.picture} />
  </CustomTouchableOpacity>
);

const styles = StyleSheet.create({
  cross: {
    alignSelf: 'flex-end',
    padding: 4,
    borderRadius: 11,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 4px rgba(12, 51, 58, 0.3)',
  },
  picture: { width: 14, height: 14 },
});
