import { Platform, type ViewStyle } from 'react-native';
import { Colors } from './colors';
import { Palette } from './palette';
import { Spacing } from './spacing';
import { TextStyles } from './text-styles';
import { Theme } from './theme';
import { Typography } from './typography';

export { Colors, Palette, Spacing, TextStyles, Theme, Typography };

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
const bottom: ViewStyle & { height: number } = {
  right: 0,
  bottom: 0,
  paddingTop: Spacing.base,
  paddingBottom: isIphoneX ? iPhoneXPaddingBottom : Spacing.base,
  width: Theme.deviceWidth * 0.89,
  height: bottomHeight(),
};

const Buttons = {
  base,
  rounded,
  topLeftRounded,
  bottomRightRounded,
  bottom,
  /** The room that a bottom bar takes from its page. */
  bottomHeightRef: (isIphoneX ? 2 * iPhoneXPaddingBottom : Spacing.base) + barHeight,
  primaryButton,
  roundedButton: { ...primaryButton, ...rounded } as ViewStyle,
  bottomButton: { ...base, ...topLeftRounded, ...bottom } as ViewStyle,
};

const BorderRadius = {
  borderRadiusTopCorners: (r: number) => ({ borderTopLeftRadius: r, borderTopRightRadius: r }),
  borderRadiusBottomCorners: (r: number) => ({ borderBottomLeftRadius: r, borderBottomRightRadius: r }),
  borderRadiusTopLeftBottomRight: (r: number) => ({ borderTopLeftRadius: r, borderBottomRightRadius: r }),
  circle: (h: number) => ({ aspectRatio: 1, height: h, borderRadius: h / 2 }),
};

const DateFormat = {
  YYYY_MM_DD_HH_MM_SS_HYPHEN_COLON: 'YYYY-MM-DD HH:mm:ss',
  YYYY_MM_DD_SLASH: 'YYYY/MM/DD',
};

/** What every screen takes its look from. Fixed when the app starts. */
export const DesignTokens = { Buttons, Colors, Spacing, Typography, Theme, BorderRadius, DateFormat };
