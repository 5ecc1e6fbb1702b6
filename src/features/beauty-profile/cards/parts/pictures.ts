import type { Drawing } from '@/ui/pictures/drawing';

const gloss = { stroke: '#FFFFFF', strokeWidth: 2, strokeLinecap: 'round', fill: 'none', opacity: 0.55 };

/** A stroke of make-up. */
export const smear = (fill: string): Drawing => ({
  width: 40,
  height: 40,
  shapes: [
    ['path', { fill, d: 'M35 4c3 3-1 9-2 14-2 11-9 19-18 19C8 37 3 32 4 25 5 15 15 11 24 8c4-1 8-6 11-4z' }],
    ['path', { ...gloss, d: 'M10 24c2-5 7-8 13-10' }],
  ],
});

/** Three strokes side by side: a hint of the colours to come. */
export const smears = (colours: readonly string[]): Drawing => ({
  width: 104,
  height: 104,
  shapes: colours.map((colour, at) => [
    'g',
    { transform: `translate(${at * 22} ${at % 2 ? 2 : 40 + at * 2}) scale(1.5)` },
    smear(colour).shapes,
  ]),
});
