import { Buttons } from './buttons';
import { Colors } from './colors';
import { Spacing } from './spacing';
import { Theme } from './theme';
import { Typography } from './typography';

const BorderRadius = {
  borderRadiusTopCorners: (r: number) => ({ borderTopLeftRadius: r, borderTopRightRadius: r }),
  borderRadiusBottomCorners: (r: number) => ({ borderBottomLeftRadius: r, borderBottomRightRadius: r }),
  borderRadiusTopLeftBottomRight: (r: number) => ({ borderTopLeftRadius: r, borderBottomRightRadius: r }),
  circle: (h: number) => ({ aspectRatio: 1, height: h, borderRadius: h / 2 }),
};

/** Patterns for `DateUtils`. */
const DateFormat = {
  YYYY_MM_DD_HH_MM_SS_HYPHEN_COLON: 'YYYY-MM-DD HH:mm:ss',
  YYYY_MM_DD_SLASH: 'YYYY/MM/DD',
};

/**
 * The agreed tokens as a single record.
 * @public
 */
export const DesignTokens = { Buttons, Colors, Spacing, Typography, Theme, BorderRadius, DateFormat };
