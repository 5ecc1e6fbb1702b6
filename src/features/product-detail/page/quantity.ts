import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';

/** The maximum of the stepper; one unit can always be requested. */
export const limitOf = (variant: ProductWsDTO): number =>
  Math.max(1, ProductUtils.getStockLevel(variant, variant.flashSalePrice));

/** Only whole numbers from 1 to the limit ever reach the bag. */
export const withinLimit = (quantity: number, variant: ProductWsDTO): number =>
  Math.min(Math.max(1, Math.floor(quantity) || 1), limitOf(variant));
