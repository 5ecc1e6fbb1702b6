import type { ProductProps } from '../types';

/** The texts are below the picture, beside it, or beside it in the small layout of the try-on strip. */
export type TileForm = 'column' | 'row' | 'compact';

export const formOf = ({ isARViewDesign, isRowMode }: ProductProps): TileForm =>
  isARViewDesign ? 'compact' : isRowMode ? 'row' : 'column';
