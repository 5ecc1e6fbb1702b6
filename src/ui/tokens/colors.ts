// One family of blue-greens carries the brand: aqua for the shop's own surfaces, teal for links and whatever is chosen,
// and a petrol so dark that it serves as black for texts, bars and main buttons. Pink is kept for prices and offers.
// A colour's name tells its role, not always its hue. Texts keep a contrast of 4.5 to the ground they stand on.
const ink = '#0C333A';
const white = '#FFFFFF';
const inkWith = (opacity: number) => `rgba(12, 51, 58, ${opacity})`;
const whiteWith = (opacity: number) => `rgba(255, 255, 255, ${opacity})`;

const aqua = '#35CCC0';
const teal = '#00756D';
const deepTeal = '#063F47';
const pink = '#CF1F66';
const red = '#C8242F';
const yellow = '#FFCB3D';
const gold = '#855C00';
const orange = '#F2643D';
const blue = '#2A5DC4';

/** Greys from text to paper. */
const text = '#4A6065';
const quietText = '#5B6E72';
const edge = '#BFCDCF';
const line = '#DFE8E9';
const fill = '#E9F0F0';
const paper = '#F4F8F8';

export const Colors = {
  text: { black: ink, white, lightGrey: quietText },
  background: { white },
  tab: { selected: deepTeal },
  colors: { monaLisa: '#FF9A8A', white },

  // Ink
  black: ink,
  Black: ink,
  black00: inkWith(0),
  black02: inkWith(0.02),
  black20: inkWith(0.2),
  black30: inkWith(0.3),
  black50: inkWith(0.5),
  black70: inkWith(0.7),
  black90: inkWith(0.9),
  black99: inkWith(0.99),
  transparent: 'transparent',

  // White and paper
  white,
  whiteSeven: white,
  whiteSevenR: white,
  whiteSeven50: whiteWith(0.7),
  whiteTwo: paper,
  whiteThree: paper,
  whiteFour: paper,
  whiteSix: paper,
  whiteEight: paper,
  offWhite: paper,
  expressGoWhite: white,
  lighterGrey: paper,
  seashell: paper,
  veryLightPinkSix: paper,
  veryLightPinkEight: paper,
  veryLightPinkThree30: paper,

  // Fills, lines and edges
  grey: fill,
  veryLightGrey: fill,
  veryLightPink: fill,
  veryLightPinkTwo: fill,
  veryLightPinkThree: fill,
  veryLightPinkFive: fill,
  veryLightPinkFive20: 'rgba(233, 240, 240, 0.2)',
  veryLightPinkSeven: fill,
  liveChatRoomAgentGrey: fill,
  pdpReviewFilterBgColor: fill,
  unavailableGrey: fill,
  dustyGrey050: fill,
  lineGrey: line,
  separatorGrey: line,
  veryLightPinkFour: line,
  veryLightPinkNine: line,
  coolGrey: edge,
  lightestGrey: edge,
  lightGreyTwo: edge,
  brownGreyFive: edge,
  pinkSwan: edge,

  // Grey texts
  brownishGrey: text,
  greyishBrownTwo: text,
  textGrey: text,
  darkGrey: text,
  googlePayGrey: text,
  dune: text,
  smokeyGrey: text,
  lightGrey: quietText,
  lightGray: quietText,
  warmGrey: quietText,
  warmGreyTwo: quietText,
  warmGreyThree: quietText,
  brownGrey: quietText,
  brownGreyThree: quietText,
  brownGreyFour: quietText,
  dustyGrey: quietText,
  unavailableTextGrey: quietText,

  // Aqua and teal
  primary: aqua,
  secondary_100: '#0FA69B',
  aqua: '#D5F5F1',
  aqua20: 'rgba(53, 204, 192, 0.2)',
  aquaBlue: '#A8EDE6',
  aquaBlueTwo: '#A8EDE6',
  aquamarine: aqua,
  cyan: aqua,
  turquoise: aqua,
  greenBlue: aqua,
  iceBlue: '#EAFAF8',
  lightBlue: '#E0F6F5',
  lightblue: '#E0F6F5',
  tolvarGreen: teal,
  resendOtpBtnColor: teal,
  blueGreen: teal,
  blueGreenTwo: teal,
  bondiBlue: teal,
  darkCyan: teal,
  deepAqua: teal,
  frogGreen: '#2F7D32',
  bottomBarGreen: '#2F7D32',
  tealBlue: '#00707D',
  darkBlueGreen: '#0A5860',

  // Links and what is chosen
  secondary: teal,
  purpleBlue: teal,
  purpleishBlue: teal,
  bluishPurple: teal,
  burple: teal,
  homePageWishListBtn: teal,

  // Blue and violet
  deepPurple: '#6B3FA0',
  deepBlue: deepTeal,
  deepblue: deepTeal,
  socialProofMessageBlue: blue,
  azure: blue,
  deepSeaBlue: '#17407F',
  deepSkyBlue: '#1478B8',
  brightSkyBlue: '#6CCBF5',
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
  violetPink: '#D9A0F0',
  wine: '#7A1740',
  red,
  errorRed: red,
  redemptionLabelRed: red,
  tomato: red,
  lightRed: '#FDE9EA',

  // Yellow, orange and brown
  tertiary: yellow,
  sunflowerYellow: yellow,
  expressLayoutThemeYellow: yellow,
  bottomBarYellow: yellow,
  ratingStarYellow: '#F7B21B',
  gold: '#C9992E',
  yellowOrange: '#F7B21B',
  yellowishOrange: '#F7B21B',
  redOrange: orange,
  bottomBarOrange: orange,
  deepOrangeTwo: orange,
  orangish: orange,
  tangerine: orange,
  Halloween: orange,
  ocher: gold,
  uglyYellow: gold,
  uglyYellowTwo: gold,
  yellowBrown: gold,
  pooBrown: gold,
  muddyBrown: '#70510A',
  brownDerby: '#54381E',
  darkTan: '#B89143',
  darkCream: '#F3E3BC',
  lightKhaki: '#F7EBCB',
  veryLightBrown: '#F9EFD9',
  ecruWhite: '#FBF6EA',
  merino: '#FBF6EA',
  oldLace: '#FBF6EA',
  parchment: '#FBF6EA',

  /** A font's name among the colours: it has no value. */
  PingFangHKRegular: undefined,
} as const;
