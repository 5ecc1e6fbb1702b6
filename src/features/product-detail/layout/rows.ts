import { deliveryRows } from '../blocks/delivery/rows';
import { descriptionRows } from '../blocks/description/rows';
import { paymentRows } from '../blocks/payment/rows';
import { pictureRows } from '../blocks/pictures/rows';
import { priceRows } from '../blocks/price/rows';
import { promotionRows } from '../blocks/promotions/rows';
import { recommendationBlockRows } from '../blocks/recommendations/rows';
import { socialRows } from '../blocks/social/rows';
import { subscriptionRows } from '../blocks/subscription/rows';
import { supplierRows } from '../blocks/supplier/rows';
import { tryOnRows } from '../blocks/try-on/rows';
import { variantRows } from '../blocks/variants/rows';
import type { Rows } from './row-order';

/** The component of each row: one line for each folder of blocks. */
export const rows: Rows = {
  ...pictureRows,
  ...priceRows,
  ...socialRows,
  ...promotionRows,
  ...recommendationBlockRows,
  ...variantRows,
  ...descriptionRows,
  ...deliveryRows,
  ...supplierRows,
  ...subscriptionRows,
  ...paymentRows,
  ...tryOnRows,
};
