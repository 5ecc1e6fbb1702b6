import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { TestIds } from '../test-ids';
import { CustomText } from '../text/CustomText';
import { Colors, DesignTokens, Typography } from '../tokens/design-tokens';
import { CustomTouchableOpacity } from './CustomTouchableOpacity';

interface Props {
  label?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  testId?: string;
  backgroundViewStyle?: StyleProp<ViewStyle>;
}

/** The main action of a page, docked to its bottom. Leave `Buttons.bottomHeightRef` of room under the content. */
export function BottomButton({
  label = 'Label',
  onPress,
  style,
  labelStyle,
  disabled = false,
  testId = TestIds.viewBottomBtn,
  backgroundViewStyle,
}: Props) {
  return (
    <View style={backgroundViewStyle}>
      <CustomTouchableOpacity
        {...TestIds.testID(testId)}
        aria-label={label}
        fixAndroid
        disabled={disabled}
        onPress={onPress}
        style={[styles.button, disabled && styles.disabled, style]}
      >
        <CustomText numberOfLines={1} style={[styles.label, labelStyle]}>
          {label}
        </CustomText>
      </CustomTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { ...DesignTokens.Buttons.bottomButton, position: 'absolute', zIndex: 10, elevation: 5 },
  disabled: { backgroundColor: Colors.black50, elevation: 0 },
  label: { fontFamily: Typography.fontFamily.bold, fontSize: Typography.zeplin.font16, color: Colors.white },
});
