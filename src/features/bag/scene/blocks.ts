import type { BagBlock } from './types';

/** The blocks of a bag, from top to bottom. */
export const bagBlocks: BagBlock[] = [
  // How it is delivered

  // What is in it

  // Ways to other lists: the other bag, samples, what was saved for later

  // Offers and sums

  // Recommendations
];
