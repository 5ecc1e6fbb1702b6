const COLORS = ['#FF1481', '#48CAE6', '#0CD9D3', '#FF8C00'];
const DIAMETERS = [84, 96, 108];
/** The distance between two columns, by the sum of the two bubbles' indices in `DIAMETERS`. */
const GAPS = [90, 100, 110, 115, 120];
/** Two bubbles are above each other, and a third beside them. */
const TOPS = [-5, 110, 50];

export interface BubblePosition {
  color: string;
  diameter: number;
  left: number;
  top: number;
}

/** Scatters bubbles of random sizes from left to right. Neighbours never share a colour. */
export function layOutBubbles(count: number, random = Math.random): BubblePosition[] {
  const pick = (choices: number) => Math.floor(random() * choices);
  const positions: BubblePosition[] = [];
  let left = 20;
  let sizeBefore = 0;
  for (let at = 0; at < count; at++) {
    const colors = COLORS.filter((color) => color !== positions.at(-1)?.color);
    const size = pick(DIAMETERS.length);
    if (at > 0) left += at % 3 === 1 ? 10 : (GAPS[sizeBefore + size] ?? 0);
    positions.push({
      color: colors[pick(colors.length)] ?? '',
      diameter: DIAMETERS[size] ?? 0,
      left,
      top: TOPS[at % 3] ?? 0,
    });
    sizeBefore = size;
  }
  return positions;
}
