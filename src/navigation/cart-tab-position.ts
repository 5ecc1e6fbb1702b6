/** Where the bag's tab is in the window: products that are added to the bag fly there. NaN before it is measured. */
export const CartTabPosition = { cartX: Number.NaN, cartY: Number.NaN };
