import { PixelRatio, Platform, type TextStyle } from 'react-native';
import { Colors } from './colors';
import { initialWindow } from './screen-dimensions';
import { Spacing } from './spacing';

/** A font size of the 375-point design, scaled to the window and rounded to whole points. */
const normalize = (size: number): number =>
  Math.round(PixelRatio.roundToNearestPixel((size * initialWindow.width) / 375));

const designSizes = [
  6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 24, 25, 26, 28, 30, 35, 40, 42, 48, 50, 64, 90, 170,
] as const;
const zeplin = Object.fromEntries(designSizes.map((size) => [`font${size}`, normalize(size)])) as Record<
  `font${(typeof designSizes)[number]}`,
  number
>;

// Phones fall back to their own fonts for Chinese and Thai; a browser needs them named, or it uses one with serifs.
const face = (name: string) => (Platform.OS === 'web' ? `${name}, system-ui, -apple-system, sans-serif` : name);
const fontFamily = {
  regular: face('Rubik-Regular'),
  bold: face('Rubik-Bold'),
  medium: face('Rubik-Medium'),
  mediumItalic: face('Rubik-Medium'),
  light: face('Rubik-Light'),
};

const font = {
  smallest: normalize(10),
  small: normalize(12),
  base: normalize(14),
  large: normalize(24),
  extraLarge: normalize(32),
  ultraLarge: normalize(60),
};
const base: TextStyle = { fontFamily: fontFamily.regular, fontSize: zeplin.font12, color: Colors.text.black };
const textWhite: TextStyle = { ...base, color: Colors.white };

export const Typography = {
  /** Texts are not smaller, in a narrow window either, unless they have no room for more. */
  readable: 11,
  normalize,
  zeplin,
  fontFamily,
  base,

  // No screen uses these yet.
  font,
  icon: { base: 32 },
  header: { ...base, fontSize: font.large, color: Colors.primary, marginVertical: Spacing.smaller } as TextStyle,
  textWhite,
  textWhite14: { ...textWhite, fontSize: zeplin.font14 } as TextStyle,
};
