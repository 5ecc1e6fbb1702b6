import { WishlistActions } from '@/store/wishlist/actions';
import { defineCalls } from './engine/define-calls';

export const ProductWishlistSaga = defineCalls(WishlistActions, {});
