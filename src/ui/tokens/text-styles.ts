import type { TextStyle } from 'react-native';
import { Typography } from './typography';

type Face = keyof typeof Typography.fontFamily;

/** The line height leaves space for Thai and Vietnamese marks, which a text with `numberOfLines` cuts off otherwise. */
function textStyle(size: number, face: Face): TextStyle & { lineHeight: number } {
  const fontSize = Math.max(Typography.readable, Typography.normalize(size));
  return { fontSize, lineHeight: Math.round(fontSize * 1.45), fontFamily: Typography.fontFamily[face] };
}

/** The named text styles: `<CustomText variant="heading">`. */
export const TextStyles = {
  /** A single large number: a balance, a total. */
  display: textStyle(28, 'medium'),
  /** The title of a form or a result page. */
  headline: textStyle(24, 'medium'),
  /** The title of a sheet, an alert, an empty page. */
  title: textStyle(18, 'medium'),
  /** The title of a section. */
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
