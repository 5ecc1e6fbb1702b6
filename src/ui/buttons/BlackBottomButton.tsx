import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TestIds } from '../test-ids';
import { CustomText } from '../text/CustomText';
import { Colors, Spacing, Theme, Typography } from '../tokens/design-tokens';
import { CustomTouchableOpacity } from './CustomTouchableOpacity';

const { zeplinSize, deviceWidth } = Theme;

interface Props {
  label: string;
  onPress?: () => void;
  /** Of the white ground behind the button. */
  style?: StyleProp<ViewStyle>;
}

/** A black button at the end of a page, up to the right edge of the screen. New screens use `DockedButton`. */
export const BlackBottomButton = ({ label, onPress, style }: Props) => (
  <View {...TestIds.testID(TestIds.viewBottomBtn)} accessible={false} style={[styles.ground, style]}>
    <CustomTouchableOpacity aria-label={label} onPress={onPress} style={[styles.place, styles.button]}>
      <CustomText style={styles.label}>{label}</CustomText>
    </CustomTouchableOpacity>
    <View style={[styles.place, styles.foot]} />
  </View>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.white },
  place: { marginLeft: deviceWidth / 10 + 16, backgroundColor: Colors.black },
  button: {
    height: zeplinSize(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: Spacing.rounded.base,
  },
  label: { lineHeight: zeplinSize(20), fontSize: Typography.zeplin.font14, color: Colors.white },
  foot: { height: Platform.OS === 'ios' ? zeplinSize(10) : 0 },
});
