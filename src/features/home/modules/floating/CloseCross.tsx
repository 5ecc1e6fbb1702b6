import { StyleSheet } from 'react-native';
import { I18n } from '@/config/i18n';
import { AppImage } from '@/ui/AppImage';
import { CustomTouchableOpacity } from '@/ui/CustomTouchableOpacity';
import { Images } from '@/ui/images';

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
  cross: { alignSelf: 'flex-end' },
  picture: { width: 22, height: 22 },
});
