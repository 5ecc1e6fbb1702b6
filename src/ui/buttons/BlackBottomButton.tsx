import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TestIds } from '../test-ids';
import { CustomText } from '../text/CustomText';
import { Colors, Spacing, Theme, Typography } from '../tokens/design-tokens';
import { CustomTouchableOpacity } from './CustomTouchableOpacity';

const { zeplinSize, deviceWidth } = Theme;

interface Props {
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The main action at the end of a page that scrolls; runs off the right edge of the screen. */
export function BlackBottomButton({ label, onPress, style }: Props) {
  return (
    <View {...TestIds.testID(TestIds.viewBottomBtn)} accessible={false} style={[styles.ground, style]}>
      <CustomTouchableOpacity aria-label={label} onPress={onPress} style={styles.button}>
        <CustomText style={styles.label}>{label}</CustomText>
      </CustomTouchableOpacity>
      <View style={styles.foot} />
    </View>
  );
}

const place = { width: zeplinSize(335), marginHorizontal: 16, left: deviceWidth / 10, backgroundColor: Colors.black };
const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.white, overflow: 'hidden' },
  button: {
    ...place,
    height: zeplinSize(50),
    borderTopLeftRadius: Spacing.rounded.base,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: {
    fontFamily: Typography.fontFamily.regular,
    fontSize: Typography.zeplin.font14,
    lineHeight: zeplinSize(20),
    color: Colors.white,
  },
  foot: { ...place, height: Platform.OS === 'ios' ? zeplinSize(10) : 0 },
});
