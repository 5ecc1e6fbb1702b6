export interface TagBox {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** How many of the laid out tags can stay in a block of this height when a last tag, so wide, has to fit in too. */
export function tagsThatFit(
  tags: TagBox[],
  last: number,
  gap: number,
  block: { width: number; height: number },
): number {
  const inside = tags.filter(({ y, height }) => y + height <= block.height);
  if (inside.length === tags.length) return tags.length;
  const bottom = Math.max(0, ...inside.map(({ y }) => y));
  // The last tag stands behind the one before it, or begins the bottom row.
  const stays = ({ x, y, width }: TagBox) => y < bottom || x + width + gap + last <= block.width;
  return inside.findLastIndex(stays) + 1;
}
