export interface TagBox {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The number of laid out tags that fit in a block of this height together with a last tag of this width. */
export function tagsThatFit(
  tags: TagBox[],
  last: number,
  gap: number,
  block: { width: number; height: number },
): number {
  const inside = tags.filter(({ y, height }) => y + height <= block.height);
  if (inside.length === tags.length) return tags.length;
  const bottom = Math.max(0, ...inside.map(({ y }) => y));
  // The last tag follows the previous one, or starts the bottom row.
  const stays = ({ x, y, width }: TagBox) => y < bottom || x + width + gap + last <= block.width;
  return inside.findLastIndex(stays) + 1;
}
