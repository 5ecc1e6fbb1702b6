import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';

interface Props {
  title: string;
  onClickEvent: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A link across the page, with an arrow at its end. */
const arrowButton =
  (ground: string, text: string, arrow: string, testId: string) =>
  ({ title, onClickEvent, style }: Props) => (
    <CustomTouchableOpacity
      {...TestIds.testID(testId)}
      role="link"
      onPress={onClickEvent}
      style={[styles.button, { backgroundColor: ground }, style]}
    >
      <CustomText numberOfLines={1} style={[styles.title, { color: text }]}>
        {title}
      </CustomText>
      <AppImage source={Images.icon_arrow_right_w()} tintColor={arrow} style={styles.arrow} />
    </CustomTouchableOpacity>
  );

const { purpleBlue, whiteSeven, black } = Colors;
export const WhiteArrowBtn = arrowButton(whiteSeven, purpleBlue, black, TestIds.brandLandingBtnShopAll);
export const PurpleArrowBtn = arrowButton(purpleBlue, whiteSeven, whiteSeven, TestIds.CategoryBtnGoTo);

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    height: zeplinSize(44),
    paddingHorizontal: zeplinSize(10),
    borderRadius: Spacing.rounded.small,
  },
  title: { flex: 1, fontSize: Typography.zeplin.font14 },
  arrow: { width: zeplinSize(12), height: zeplinSize(12) },
});
