import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

interface Props {
  title?: string;
  /** The text of the link to the whole list. An empty one shows the arrow only. */
  linkText?: string;
  /** Without it there is no such link. */
  onPress?: () => void;
}

/** The heading of a row on a brand's page, over a black line. */
export const HeadingRow = ({ title = '', linkText = '', onPress }: Props) => (
  <View style={styles.heading}>
    <View style={styles.row}>
      <CustomText role="heading" style={styles.title}>
        {title}
      </CustomText>
      {onPress && (
        <CustomTouchableOpacity
          role="link"
          aria-label={linkText ? `${linkText}, ${title}` : title}
          hitSlop={8}
          onPress={onPress}
          style={styles.link}
        >
          <CustomText numberOfLines={1} style={styles.linkText}>
            {linkText}
          </CustomText>
          <AppImage source={Images.iconArrowRight()} tintColor={Colors.black} style={styles.arrow} />
        </CustomTouchableOpacity>
      )}
    </View>
    <View style={styles.line} />
  </View>
);

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  heading: { marginTop: zeplinSize(8), marginHorizontal: zeplinSize(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(12) },
  title: { flexShrink: 1, fontSize: Typography.zeplin.font24, color: Colors.black },
  link: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  linkText: { fontSize: Typography.zeplin.font17, textAlign: 'right', color: Colors.black },
  arrow: { width: zeplinSize(24), height: zeplinSize(24) },
  line: { height: 2, marginTop: 10, marginBottom: 20, backgroundColor: Colors.black },
});
