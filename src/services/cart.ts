import { CartActions } from '@/store/cart/actions';
import { defineCalls } from './engine/define-calls';

export const CartsSaga = defineCalls(CartActions, {});
