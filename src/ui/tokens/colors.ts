import { Palette } from './palette';

const { text: ink, surface: white, brand: aqua, accent: teal, onBrand: deepTeal, price: pink, error: red } = Palette;
const { highlight: yellow, warning: gold, textSecondary: text, textMuted: quietText } = Palette;
const { border: edge, divider: line, fill, page: paper } = Palette;
const orange = '#F2643D';
const blue = '#2A5DC4';
const inkWith = (opacity: number) => `rgba(12, 51, 58, ${opacity})`;
const whiteWith = (opacity: number) => `rgba(255, 255, 255, ${opacity})`;

/**
 * The older names of the colours, most of them aliases of a role in `Palette`, and the colours of pictures and
 * campaigns. A name does not always match the colour (`veryLightPinkSix` is grey): new code uses `Palette`.
 */
export const Colors = {
  text: { black: ink, white, lightGrey: quietText },
  background: { white },
  tab: { selected: deepTeal },

  // Black and dark
  black: ink,
  black00: inkWith(0),
  black02: inkWith(0.02),
  black20: inkWith(0.2),
  black30: inkWith(0.3),
  black50: Palette.scrim,
  black70: inkWith(0.7),
  black90: inkWith(0.9),
  transparent: 'transparent',

  // White
  white,
  whiteSeven: white,
  whiteSeven50: whiteWith(0.7),
  whiteTwo: paper,
  whiteFour: paper,
  seashell: paper,
  veryLightPinkSix: paper,
  veryLightPinkThree30: paper,

  // Fills, lines and edges
  grey: fill,
  veryLightGrey: fill,
  veryLightPinkThree: fill,
  lineGrey: line,
  separatorGrey: line,
  veryLightPinkNine: line,
  coolGrey: edge,

  // Grey texts
  brownishGrey: text,
  greyishBrownTwo: text,
  textGrey: text,
  lightGrey: quietText,
  warmGrey: quietText,
  warmGreyTwo: quietText,
  warmGreyThree: quietText,
  brownGrey: quietText,

  // Aqua and teal
  primary: aqua,
  secondary_100: '#0FA69B',
  aqua: '#D5F5F1',
  aquaBlue: '#A8EDE6',
  aquaBlueTwo: '#A8EDE6',
  cyan: aqua,
  iceBlue: Palette.accentTint,
  lightBlue: '#E0F6F5',
  tolvarGreen: teal,
  resendOtpBtnColor: teal,
  blueGreen: teal,
  bondiBlue: teal,
  bottomBarGreen: Palette.success,
  tealBlue: '#00707D',
  darkBlueGreen: '#0A5860',

  // Links and what is chosen
  secondary: teal,
  purpleBlue: teal,
  bluishPurple: teal,
  burple: teal,
  homePageWishListBtn: teal,

  // Blue and violet
  deepPurple: '#6B3FA0',
  deepBlue: deepTeal,
  socialProofMessageBlue: blue,
  azure: blue,
  deepSeaBlue: '#17407F',
  sky: '#BFE8F7',
  expressLayoutThemeBlue: '#D3F0FA',
  alipayBlue: '#1668DC',
  alipayDarkBlue: '#0E4BA5',

  // Pink and red
  strongPink: pink,
  strongPinkThree: pink,
  hotPinkTwo: pink,
  raspberry: pink,
  peachyPink: '#C23A5E',
  pink: '#FFD9E6',
  bubblegumPink: '#FF8DB5',
  wine: '#7A1740',
  red,
  errorRed: red,
  lightRed: Palette.errorTint,

  // Yellow, orange and brown
  tertiary: yellow,
  sunflowerYellow: yellow,
  expressLayoutThemeYellow: yellow,
  bottomBarYellow: yellow,
  ratingStarYellow: '#F7B21B',
  gold: '#C9992E',
  bottomBarOrange: orange,
  orangish: orange,
  ocher: gold,
  uglyYellow: gold,
  uglyYellowTwo: gold,
  pooBrown: gold,
  muddyBrown: '#70510A',
  darkCream: '#F3E3BC',
  lightKhaki: '#F7EBCB',
  veryLightBrown: '#F9EFD9',
} as const;
