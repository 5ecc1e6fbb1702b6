import type { CartWsDTO } from '@/records/cart';
import { CartSelectors } from './cart-selectors';
import { currentStore, storeState } from './current-store';

/** The cart of the shop that is open, standard or express, as it is now. Components subscribe with `CartSelectors`. */
export const currentCart = (): CartWsDTO => CartSelectors.getCartResponse(storeState());

export const expressCart = (): CartWsDTO => CartSelectors.getExpressCartResponse(storeState());

/** Whether the express shop is open. Reports may ask before there is a store. */
export const isExpressMode = (): boolean => Boolean(currentStore.state()?.cart.isExpressMode);
