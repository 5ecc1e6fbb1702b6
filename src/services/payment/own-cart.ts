import type { Reply } from '../engine/run';

/** For calls that create a cart beside the bag. Without that cart's code the bag would be ordered instead. */
export const hasOwnCartCode = ({ data }: Reply): boolean => Boolean(data?.code);
