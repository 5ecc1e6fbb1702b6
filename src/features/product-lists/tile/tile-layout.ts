import type { ProductProps } from '../types';

/** The texts are below the picture, beside it, or beside it in the small layout of the try-on strip. */
export type TileLayout = 'column' | 'row' | 'compact';

export const tileLayoutOf = ({ isARViewDesign, isRowMode }: ProductProps): TileLayout =>
  isARViewDesign ? 'compact' : isRowMode ? 'row' : 'column';
