/**
 * The app's colours, by what they are for. One family of blue-greens carries the brand; pink is kept for prices and
 * offers. Every colour of a text keeps a contrast of 4.5 to `surface`, `page` and its own tint.
 */
export const Palette = {
  text: '#0C333A',
  textSecondary: '#4A6065',
  /** Hints, captions, struck-through prices. */
  textMuted: '#5B6E72',
  /** Texts and icons on `action`, `accent`, `price` and `error`. */
  textOnDark: '#FFFFFF',

  /** Cards, bars, sheets and plain pages. */
  surface: '#FFFFFF',
  /** The ground behind cards. */
  page: '#F4F8F8',
  /** Tags, tracks and what is switched off. */
  fill: '#E9F0F0',
  divider: '#DFE8E9',
  /** The outline of a field or a chip. */
  border: '#BFCDCF',
  /** Dims the app behind a sheet or an alert. */
  scrim: 'rgba(12, 51, 58, 0.5)',

  /** Aqua: the shop's own surfaces. Too light for a text. */
  brand: '#35CCC0',
  onBrand: '#063F47',
  /** Petrol: main buttons and dark bars. */
  action: '#0C333A',
  /** Teal: links and whatever is chosen. */
  accent: '#00756D',
  accentTint: '#EAFAF8',

  price: '#CF1F66',
  priceTint: '#FFF0F5',
  /** Yellow badges; their text is `text`. */
  highlight: '#FFCB3D',
  success: '#2F7D32',
  warning: '#855C00',
  warningTint: '#FBF6EA',
  error: '#C8242F',
  errorTint: '#FDE9EA',
} as const;

export type ColorRole = keyof typeof Palette;
