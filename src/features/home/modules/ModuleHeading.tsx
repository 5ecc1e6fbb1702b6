import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/i18n';
import { AppImage } from '@/ui/AppImage';
import { CustomText } from '@/ui/CustomText';
import { CustomTouchableOpacity } from '@/ui/CustomTouchableOpacity';
import { Colors, Theme, Typography } from '@/ui/design-tokens';
import { Images } from '@/ui/images';

interface Props {
  title: string;
  /** Words of the link; "view all" unless given. */
  link?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The title of a module, and the way to more of the same. */
export const ModuleHeading = ({ title, link = I18n.translate('discover_view_all'), onPress, style }: Props) => (
  <View style={[styles.row, style]}>
    <CustomText role="heading" numberOfLines={2} style={styles.title}>
      {title}
    </CustomText>
    <CustomTouchableOpacity
      role="link"
      aria-label={`${link}, ${title}`}
      hitSlop={{ top: 15, bottom: 5, left: 30, right: 50 }}
      onPress={onPress}
      style={styles.link}
    >
      <CustomText style={styles.linkText}>{link}</CustomText>
      <AppImage source={Images.icon_arrow_right_small()} tintColor={Colors.purpleBlue} style={styles.arrow} />
    </CustomTouchableOpacity>
  </View>
);

const { zeplinSize } = Theme;
const { font12, font16 } = Typography.zeplin;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(12) },
  title: { flex: 1, fontSize: font16, fontFamily: Typography.fontFamily.medium, color: Colors.black },
  link: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(2) },
  linkText: { fontSize: font12, color: Colors.purpleBlue },
  arrow: { width: zeplinSize(12), height: zeplinSize(12) },
});
