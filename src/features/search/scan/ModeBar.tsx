import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

interface ModeProps {
  name: string;
  icon: ImageSource;
  isCurrent: boolean;
  /** The name for screen readers, where a press does more than choose the mode. */
  action?: string;
  onPress?: () => void;
}

const Mode = ({ name, icon, isCurrent, action = name, onPress }: ModeProps) => (
  <CustomTouchableOpacity
    role={onPress ? 'button' : 'none'}
    aria-label={onPress && action}
    disabled={!onPress}
    hitSlop={{ bottom: 30 }}
    onPress={onPress}
    style={styles.mode}
  >
    <View style={[styles.circle, isCurrent && styles.current]}>
      <AppImage source={icon} style={styles.icon} tintColor={Colors.white} />
    </View>
    <CustomText numberOfLines={1} style={[styles.label, !isCurrent && styles.other]}>
      {name}
    </CustomText>
  </CustomTouchableOpacity>
);

interface Props {
  mode: 'photo' | 'barcode';
  /** In photo mode this is the shutter. */
  onPhoto: () => void;
  onBarcode?: () => void;
}

/** Photo or barcode: the larger circle is the current mode. */
export const ModeBar = ({ mode, onPhoto, onBarcode }: Props) => (
  <View pointerEvents="box-none" style={styles.place}>
    <View style={styles.bar}>
      <Mode
        name={I18n.translate('camera_label_camera')}
        icon={Images.icon_camera()}
        isCurrent={mode === 'photo'}
        action={mode === 'photo' ? I18n.translate('search_camera_button_shutter') : undefined}
        onPress={onPhoto}
      />
      <Mode
        name={I18n.translate('camera_label_barcode')}
        icon={Images.icon_scanngo()}
        isCurrent={mode === 'barcode'}
        onPress={onBarcode}
      />
    </View>
  </View>
);

const { zeplinSize } = Theme;
const height = zeplinSize(48);
const small = zeplinSize(38);
const large = zeplinSize(56);
/** The width of one mode: enough for its name in every language. */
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
