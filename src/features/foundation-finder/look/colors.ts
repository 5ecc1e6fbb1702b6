/** The finder's pages are on skin tones. Texts and controls keep the colours of `Palette`. */
export const FinderColors = {
  landing: '#D8C0AE',
  page: '#F6ECE1',
  wave: '#F0D2BC',
  plum: '#845761',
  /** Questions that are done, and those to come. */
  done: '#C3AFA4',
  doneBadge: '#967F72',
  ahead: '#ECB5CF',
} as const;
