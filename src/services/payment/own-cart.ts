import type { Reply } from '../engine/run';

/** For calls that open a cart beside the bag. Without that cart's code the bag would be ordered in its place. */
export const namesItsCart = ({ data }: Reply): boolean => Boolean(data?.code);
