/**
 * The app's colours by their role, for every new screen; `Colors` holds the names that were agreed for the app. One
 * family of blue-greens carries the brand; pink is reserved for prices and offers. Every text colour keeps a contrast of
 * 4.5 to `surface`, `page` and its own tint.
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
  /** The background behind cards. */
  page: '#F4F8F8',
  /** Tags, tracks and whatever is switched off. */
  fill: '#E9F0F0',
  divider: '#DFE8E9',
  /** The outline of a field or a chip. */
  border: '#BFCDCF',
  /** Dims the app behind a sheet or an alert. */
  scrim: 'rgba(12, 51, 58, 0.5)',

  /** Aqua: the shop's own surfaces. Too light for texts. */
  brand: '#35CCC0',
  onBrand: '#063F47',
  /** Petrol: main buttons and dark bars. */
  action: '#0C333A',
  /** Teal: links and selected items. */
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
