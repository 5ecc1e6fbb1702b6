import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

interface Props {
  placeholder: string;
  onPress: () => void;
  onCameraPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** More buttons at the end of the field. */
  children?: ReactNode;
}

/** The hit slop of the icons in the field: vertically beyond it, sideways up to the next icon. */
export const iconHitSlop = { top: 11, bottom: 11, left: 6, right: 6 };

/** Looks like the search field, and opens the page that has it. */
export function SearchField({ placeholder, onPress, onCameraPress, style, children }: Props) {
  return (
    <View style={[styles.field, style]}>
      <CustomTouchableOpacity onPress={onPress} style={styles.text}>
        <CustomText numberOfLines={1} style={styles.placeholder}>
          {placeholder}
        </CustomText>
      </CustomTouchableOpacity>
      <CustomTouchableOpacity
        hitSlop={iconHitSlop}
        aria-label={I18n.translate('home_button_cameraSearch')}
        onPress={onCameraPress}
      >
        <AppImage source={Images.icon_camera()} style={styles.camera} tintColor={Colors.brownishGrey} />
      </CustomTouchableOpacity>
      {children}
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  field: {
    height: zeplinSize(40),
    flexDirection: 'row',
    alignItems: 'center',
    gap: zeplinSize(8),
    paddingRight: zeplinSize(10),
    borderRadius: zeplinSize(20),
    backgroundColor: Colors.white,
  },
  text: { flex: 1, height: '100%', justifyContent: 'center', paddingLeft: zeplinSize(14) },
  placeholder: { fontSize: Typography.zeplin.font14, color: Colors.lightGrey },
  camera: { width: zeplinSize(22), height: zeplinSize(22) },
});
