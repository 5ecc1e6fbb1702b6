import type { Point, Size } from '@/basics/geometry';
import type { Camera } from './camera';

/** The layers of the plan as SVG paths, in pixels from the map's middle. */
export type TownPlan = Record<'parks' | 'ponds' | 'buildings' | 'streets' | 'avenues', string>;

/** A block is between this many and twice as many pixels wide. */
const BLOCK = 52;
const TURN = 0.35;
const [COS, SIN] = [Math.cos(TURN), Math.sin(TURN)];

/**
 * A pseudo-random number from 0 to 1 that is always the same for a block, so that the town stays the same while the map
 * moves.
 */
function chance(column: number, row: number, salt: number): number {
  let bits = Math.imul(column, 0x27d4eb2d) ^ Math.imul(row, 0x165667b1) ^ Math.imul(salt, 0x9e3779b1);
  bits = Math.imul(bits ^ (bits >>> 15), 0x85ebca6b);
  return ((bits ^ (bits >>> 13)) >>> 0) / 2 ** 32;
}

const line = (...points: Point[]) => `M${points.map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`;

/** Invented streets and parks, which make movements of the map visible. They are unrelated to the real ones. */
export function townPlan(camera: Camera, { width, height }: Size): TownPlan {
  const blocksAround = 2 ** Math.floor(Math.log2(camera.scale / BLOCK));
  const side = camera.scale / blocksAround;
  const middle = {
    column: (camera.x * COS + camera.y * SIN) * blocksAround,
    row: (camera.y * COS - camera.x * SIN) * blocksAround,
  };

  /**
   * The screen position of a grid point: the grid is rotated and distorted, so that streets curve and blocks differ.
   */
  function at(column: number, row: number): Point {
    const across = column - middle.column + 0.4 * Math.sin(row * 0.55) + 0.2 * Math.sin(column * 1.9);
    const down = row - middle.row + 0.35 * Math.sin(column * 0.45) + 0.2 * Math.sin(row * 1.4);
    return { x: (across * COS - down * SIN) * side, y: (across * SIN + down * COS) * side };
  }
  const plot = (column: number, row: number, wide: number, deep: number) =>
    `${line(at(column, row), at(column + wide, row), at(column + wide, row + deep), at(column, row + deep))}z`;

  const plan: TownPlan = { parks: '', ponds: '', buildings: '', streets: '', avenues: '' };
  function drawBlock(column: number, row: number) {
    const isPark = chance(column, row, 1) < 0.11;
    if (isPark) plan.parks += plot(column + 0.14, row + 0.14, 0.72, 0.72);
    if (isPark && chance(column, row, 2) < 0.4) plan.ponds += plot(column + 0.38, row + 0.4, 0.26, 0.14);
    for (let lot = 0; lot < 4 && !isPark; lot += 1) {
      const size = chance(column, row, 3 + lot);
      const [left, top] = [column + 0.17 + 0.36 * (lot % 2), row + 0.17 + 0.36 * Math.trunc(lot / 2)];
      if (size > 0.25) plan.buildings += plot(left, top, 0.18 + 0.12 * size, 0.3 - 0.1 * chance(column, row, 7 + lot));
    }
    const edges = [
      { end: at(column + 1, row), isAvenue: row % 5 === 0, salt: 11 },
      { end: at(column, row + 1), isAvenue: column % 4 === 0, salt: 12 },
    ];
    for (const { end, isAvenue, salt } of edges) {
      if (isAvenue || chance(column, row, salt) > 0.14)
        plan[isAvenue ? 'avenues' : 'streets'] += line(at(column, row), end);
    }
  }

  const columns = Math.ceil((width * COS + height * SIN) / 2 / side) + 2;
  const rows = Math.ceil((width * SIN + height * COS) / 2 / side) + 2;
  for (let column = -columns; column <= columns; column += 1) {
    for (let row = -rows; row <= rows; row += 1)
      drawBlock(Math.floor(middle.column) + column, Math.floor(middle.row) + row);
  }
  return plan;
}
