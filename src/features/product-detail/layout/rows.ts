import { pictureRows } from '../blocks/pictures/rows';
import { priceRows } from '../blocks/price/rows';
import { promotionRows } from '../blocks/promotions/rows';
import { socialRows } from '../blocks/social/rows';
import { variantRows } from '../blocks/variants/rows';
import type { Rows } from './row-order';

/** What draws each row: one line for each folder of blocks. */
export const rows: Rows = {
  ...pictureRows,
  ...priceRows,
  ...socialRows,
  ...promotionRows,
  ...variantRows,
};
