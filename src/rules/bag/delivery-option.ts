import type { AnyCart } from './amounts';
import { isExpressDeliveryMethod } from './delivery-class';

export const STANDARD = 0;
export const EXPRESS = 1;
/** The two speeds between which the checkout lets shoppers choose. */
export type OptionIndex = typeof STANDARD | typeof EXPRESS;

/** The option that is set on a cart. */
export const optionOf = (cart: AnyCart): OptionIndex =>
  isExpressDeliveryMethod(cart?.deliveryMode) ? EXPRESS : STANDARD;
