import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { Colors } from '../tokens/design-tokens';
import { CustomTouchableOpacity, type CustomTouchableOpacityProps } from './CustomTouchableOpacity';

/** Diameter of the round buttons; with their hit slop they are 44 points wide. */
export const STEP_SIZE = 30;
export const stepHitSlop = 7;

interface Props extends Omit<CustomTouchableOpacityProps, 'style' | 'children'> {
  sign: 'minus' | 'plus';
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Decreases or increases by one. Give it a name. */
export const StepButton = ({ sign, color = Colors.black, style, ...others }: Props) => (
  <CustomTouchableOpacity hitSlop={stepHitSlop} {...others} style={[styles.button, style]}>
    <AppImage
      source={sign === 'minus' ? Images.icon_less() : Images.icon_plus()}
      tintColor={color}
      style={styles.sign}
    />
  </CustomTouchableOpacity>
);

const styles = StyleSheet.create({
  button: { width: STEP_SIZE, height: STEP_SIZE, alignItems: 'center', justifyContent: 'center' },
  sign: { width: 16, height: 16 },
});
