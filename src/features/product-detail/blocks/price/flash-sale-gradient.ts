import { Palette } from '@/ui/tokens/design-tokens';

/** The background of everything about a flash sale on the product page. White text is readable on all of it. */
export const flashSaleGradient = {
  colors: [Palette.price, '#7548E6'],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
} as const;
