import type { Rows } from './row-order';

/** What draws each row: one line for each folder of blocks. */
export const rows: Rows = {
};
