/** The side of a preview's square. */
export const PREVIEW_SIDE = 175;

const PLAYER_RATIO = 16 / 9;

/**
 * The position of YouTube's player, which is always 16:9, so that a video of this aspect ratio covers the square. Ratio
 * 0 is an unknown one.
 */
export function previewFrame(ratio: number) {
  const height = Math.max(PREVIEW_SIDE, PREVIEW_SIDE / (ratio || PLAYER_RATIO));
  const width = height * PLAYER_RATIO;
  return { width, height, left: (PREVIEW_SIDE - width) / 2, top: (PREVIEW_SIDE - height) / 2 };
}
