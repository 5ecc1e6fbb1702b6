/** Where the bag's tab stands in the window: products that are added to the bag fly there. Empty before it is measured. */
export const CartTabPosition = { cartX: Number.NaN, cartY: Number.NaN };
