/** Points, not scaled to the window. */
export const Spacing = {
  hairline: 1,
  tiny: 3,
  smallest: 4,
  smaller: 8,
  small: 12,
  base: 16,
  large: 20,
  larger: 24,
  largest: 28,
  extraLarge: 50,
  /** The minimum size of something to press. */
  touch: 44,
  /** Corner radii. */
  rounded: { tiny: 8, smaller: 10, small: 12, base: 20, large: 40, larger: 50 },
};
