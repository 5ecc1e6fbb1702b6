import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

/** Photo or barcode: the larger circle is the mode in use. */
export const ModeBar = ({ onPhoto }: { onPhoto: () => void }) => (
  <View pointerEvents="box-none" style={styles.place}>
    <View style={styles.bar}>
      <CustomTouchableOpacity
        aria-label={I18n.translate('camera_label_camera')}
        hitSlop={{ bottom: 30 }}
        onPress={onPhoto}
        style={styles.mode}
      >
        <View style={styles.circle}>
          <AppImage source={Images.icon_camera()} style={styles.icon} tintColor={Colors.white} />
        </View>
        <CustomText numberOfLines={1} style={[styles.label, styles.other]}>
          {I18n.translate('camera_label_camera')}
        </CustomText>
      </CustomTouchableOpacity>
      <View style={styles.mode}>
        <View style={[styles.circle, styles.current]}>
          <AppImage source={Images.icon_scanngo()} style={styles.icon} tintColor={Colors.white} />
        </View>
        <CustomText numberOfLines={1} style={styles.label}>
          {I18n.translate('camera_label_barcode')}
        </CustomText>
      </View>
    </View>
  </View>
);

const { zeplinSize } = Theme;
const height = zeplinSize(48);
const small = zeplinSize(38);
const large = zeplinSize(56);
/** Of one mode: wide enough for its name in every language. */
const slot = zeplinSize(76);
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: zeplinSize(80), alignItems: 'center' },
  bar: {
    width: 2 * slot,
    height,
    flexDirection: 'row',
    borderRadius: height / 2,
    backgroundColor: Colors.black50,
  },
  mode: { width: slot, height, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: small,
    height: small,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: small / 2,
    backgroundColor: Colors.warmGreyThree,
  },
  current: { width: large, height: large, borderRadius: large / 2, backgroundColor: Colors.strongPink },
  icon: { width: zeplinSize(20), height: zeplinSize(20) },
  label: {
    position: 'absolute',
    top: height + zeplinSize(10),
    width: slot,
    fontSize: Typography.zeplin.font14,
    lineHeight: zeplinSize(20),
    textAlign: 'center',
    color: Colors.white,
  },
  other: { fontSize: Typography.zeplin.font12 },
});
