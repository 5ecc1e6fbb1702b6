// The design tokens of every screen. Computed when the app starts.
export { Colors } from './colors';
export { Palette } from './palette';
export { Spacing } from './spacing';
export { TextStyles } from './text-styles';
export { Theme } from './theme';
/** @public */
export { DesignTokens } from './token-record';
export { Typography } from './typography';
