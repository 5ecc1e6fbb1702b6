import type { TextStyle } from 'react-native';
import { Typography } from './typography';

type Face = keyof typeof Typography.fontFamily;

/** Sizes follow the window, but never below what can be read. The lines leave room for Thai and Vietnamese marks. */
function textStyle(size: number, face: Face): TextStyle {
  const fontSize = Math.max(11, Typography.normalize(size));
  return { fontSize, lineHeight: Math.round(fontSize * 1.45), fontFamily: Typography.fontFamily[face] };
}

/** The named looks of a text: `<CustomText variant="heading">`. */
export const TextStyles = {
  /** One large figure: a balance, a total. */
  display: textStyle(28, 'medium'),
  /** Opens a form or a result page. */
  headline: textStyle(24, 'medium'),
  /** Of a sheet, an alert, an empty page. */
  title: textStyle(18, 'medium'),
  /** Of a section. */
  heading: textStyle(16, 'medium'),
  bodyLarge: textStyle(16, 'regular'),
  body: textStyle(14, 'regular'),
  bodyStrong: textStyle(14, 'medium'),
  caption: textStyle(12, 'regular'),
  captionStrong: textStyle(12, 'medium'),
  /** Badges and tags. */
  tag: textStyle(11, 'medium'),
};

export type TextVariant = keyof typeof TextStyles;
