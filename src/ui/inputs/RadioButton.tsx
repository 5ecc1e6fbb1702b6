import type { ReactNode } from 'react';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { CustomTouchableOpacity, type CustomTouchableOpacityProps } from '../buttons/CustomTouchableOpacity';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { TestIds } from '../test-ids';

interface Props extends Pick<CustomTouchableOpacityProps, 'role' | 'aria-label' | 'disabled'> {
  /** `true`, `false`, or these as texts. */
  isSelected?: unknown;
  /** Called with the opposite state, as a text. The display changes with `isSelected`. */
  onPress?: (isSelected: 'true' | 'false') => void;
  style?: StyleProp<ViewStyle>;
  radioButtonStyle?: StyleProp<ImageStyle>;
  /** Placed after the tick and pressed with it: a label. */
  otherView?: ReactNode;
  isFixAndroid?: boolean;
}

/** A tick that is on or off. */
export function RadioButton({
  isSelected,
  onPress,
  style,
  radioButtonStyle,
  otherView,
  isFixAndroid = false,
  role = 'checkbox',
  ...others
}: Props) {
  const isOn = isSelected === true || (typeof isSelected === 'string' && isSelected !== 'false');
  return (
    <CustomTouchableOpacity
      {...TestIds.testID(TestIds.buttonRadio)}
      {...others}
      role={role}
      aria-checked={isOn}
      hitSlop={10}
      fixAndroid={isFixAndroid}
      onPress={() => onPress?.(isSelected === true || isSelected === 'true' ? 'false' : 'true')}
      style={style}
    >
      <AppImage
        source={isOn ? Images.tolvary_tick_selected() : Images.tolvary_tick_unselected()}
        style={[{ width: 20, height: 20 }, radioButtonStyle]}
      />
      {otherView}
    </CustomTouchableOpacity>
  );
}
