import { ApiEndpoints } from '@/network/api-endpoints';
import { CartActions } from '@/store/cart/actions';
import { defineCalls } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { findAddedProduct } from './lost-changes';

const codes = ({ body }: Run) => body.results.map(({ productCode }: { productCode?: string }) => productCode);

/** The cart is emptied before a reward goes in. */
function* findReward(run: Run<{ payload: { cartId: string; productCode: string } }>): Steps<Reply | false> {
  const { cartId, productCode: code } = run.payload;
  return yield* findAddedProduct(run, { code }, cartId);
}

/** Products for points: the redemption centre has a cart of its own, the bag a list of offers. */
export const redemptionCalls = defineCalls(CartActions, {
  createRedemptionCentreCart: {
    record: ApiEndpoints.createRedemptionCentreCart,
    data: {},
    afterLoss: { sendAgain: 'A member has one such cart, which is found again.' },
    success: [dispatch(CartActions.createRedemptionCentreCartSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(CartActions.createRedemptionCentreCartFailure, 'networkError'),
      callback('onFailure', 'networkError'),
    ],
  },
  addRedemptionProduct: {
    record: ApiEndpoints.addRedemptionProduct,
    path: ({ payload: { cartId, productCode } }) => ({
      // Without a code it must not fall back to the current cart: there the product would cost money.
      cartId: cartId ?? '',
      productCode: (productCode ?? '').toLowerCase().replace('bp_', ''),
    }),
    afterLoss: { findResult: findReward },
    success: [dispatch(CartActions.addRedemptionProductSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(CartActions.addRedemptionProductFailure, 'networkError'), callback('onFailure', 'networkError')],
  },
  getTop10OrderedMemberRedemptionProducts: {
    record: ApiEndpoints.getTop10OrderedMemberRedemptionProducts,
    lists: ['results'],
    success: [
      dispatch(CartActions.getTop10OrderedMemberRedemptionProductsSuccess, (run) => ({ data: codes(run) })),
      callback('onSuccess', codes),
    ],
    failure: [
      dispatch(CartActions.getTop10OrderedMemberRedemptionProductsFailure, 'networkError'),
      callback('onFailure', 'networkError'),
    ],
  },
  getRedemptionProductList: {
    record: ApiEndpoints.getRedemptionProductListApi,
    lists: ['products'],
    success: [dispatch(CartActions.getRedemptionProductListSuccess, 'copy')],
    failure: [dispatch(CartActions.getRedemptionProductListFailure, 'wrappedError')],
  },
});
