import { Platform, type ViewStyle } from 'react-native';
import { Colors } from './colors';
import { Spacing } from './spacing';
import { Theme } from './theme';

const { isIphoneX, iPhoneXPaddingBottom, zeplinSize } = Theme;
const barHeight = zeplinSize(50);

const base: ViewStyle = {
  backgroundColor: Colors.black,
  alignItems: 'center',
  justifyContent: 'center',
  padding: Spacing.base,
};
const rounded: ViewStyle = { borderRadius: Spacing.rounded.base };
const topLeftRounded: ViewStyle = { borderTopLeftRadius: Spacing.rounded.base };
const bottomRightRounded: ViewStyle = { borderBottomRightRadius: Spacing.rounded.base };
const primaryButton: ViewStyle = { ...base, ...topLeftRounded, ...bottomRightRounded };

function bottomHeight(): number {
  if (isIphoneX) return barHeight + iPhoneXPaddingBottom;
  return Platform.OS === 'ios' ? barHeight : Theme.deviceHeight * 0.01 + barHeight;
}
/** A bar docked to the bottom of its page. */
const bottom: ViewStyle = {
  right: 0,
  bottom: 0,
  paddingTop: Spacing.base,
  paddingBottom: isIphoneX ? iPhoneXPaddingBottom : Spacing.base,
  width: Theme.deviceWidth * 0.89,
  height: bottomHeight(),
};

/** Older styles of buttons. New screens use the components of `ui/buttons/`. */
export const Buttons = {
  base,
  rounded,
  topLeftRounded,
  bottomRightRounded,
  bottom,
  /** The space that a bottom bar takes from its page. */
  bottomHeightRef: (isIphoneX ? 2 * iPhoneXPaddingBottom : Spacing.base) + barHeight,
  primaryButton,
  roundedButton: { ...primaryButton, ...rounded } as ViewStyle,
  bottomButton: { ...base, ...topLeftRounded, ...bottom } as ViewStyle,
};
