import { ApiEndpoints } from '@/network/api-endpoints';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { sendToCart } from './adding';
import { requireOpenBag } from './open-bag';

const record = ({ payload }: Run) => ({ OrderEntryWsDTO: payload.OrderEntryWsDTO, fields: payload.fields });

/** Changes to lines of a bag. None reloads the bag: the screens do, after the callback. */
export const cartEntryCalls = defineCalls(CartActions, {
  deleteCartEntry: {
    before: [requireOpenBag],
    record: ApiEndpoints.deleteCartEntryAPi,
    path: ({ payload }) => ({ cartId: payload.cartId, entryNumber: payload.entryNumber }),
    data: {},
    success: [dispatch(CartActions.deleteCartEntrySuccess), callback('payload.onSuccess')],
    failure: [dispatch(CartActions.deleteCartEntryFailure, 'wrappedError'), callback('payload.onFail', 'networkError')],
  },
  updateEntryDetail: {
    before: [requireOpenBag],
    record: ApiEndpoints.updateEntryDetailApi,
    path: ({ payload }) => ({ cartId: payload.cartId, entryNumber: payload.entryNumber }),
    query: ({ payload: { qty, pickupStore, fields } }) => ({ qty, pickupStore, fields }),
    success: [dispatch(CartActions.updateEntryDetailSuccess, 'copy'), callback('payload.onSuccess', 'body')],
    failure: [
      dispatch(CartActions.updateEntryDetailFailure, 'wrappedError'),
      callback('payload.onFail', 'networkError'),
    ],
  },
  updateProductsQuantity: {
    before: [requireOpenBag],
    *steps(run): Steps {
      const { orderId, fields, orderEntries } = run.payload;
      return yield* sendToCart(run, {
        record: ApiEndpoints.updateProductsQuantityApi,
        query: { orderId: orderId || null },
        data: { fields, orderEntries },
      });
    },
    success: [dispatch(CartActions.updateProductsQuantitySuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(CartActions.updateProductsQuantityFailure, 'wrappedError'), callback('onFail', 'networkError')],
  },
  // `fromCartId` is the cart that receives the lines; they come from the current one.
  batchAddCartEntriesFromCart: {
    before: [requireOpenBag],
    record: ApiEndpoints.batchAddCartEntriesFromCart,
    path: ({ payload, state }) => ({ cartId: payload.fromCartId, fromCartId: CartSelectors.cartGUID(state) }),
    query: ({ payload }) => ({ skipCheckStock: payload.skipCheckStock ? true : null }),
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure', 'networkError')],
  },
  validateEntriesCanMove: {
    record: ApiEndpoints.validateEntriesCanMove,
    path: ({ state }) => ({ cartId: CartSelectors.standardCartId(state) }),
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure', 'networkError')],
  },
  moveEntries: {
    before: [requireOpenBag],
    record: ApiEndpoints.moveEntries,
    path: ({ state }) => ({ cartId: CartSelectors.standardCartId(state) }),
    data: ({ payload }) => ({ entryNumbers: [...payload.entryNumbers], isRemoveEntries: true }),
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure', 'networkError')],
  },
  postGWPSample: {
    before: [requireOpenBag],
    record: ApiEndpoints.postGWPSampleApi,
    path: ({ payload: { code, promoNumber, qty } }) => ({ code, promoNumber, qty }),
    data: {},
    success: [dispatch(CartActions.postGWPSampleSuccess, 'copy'), callback('onSuccess')],
    failure: [dispatch(CartActions.postGWPSampleFailure, 'networkError'), callback('onFailure')],
  },
  getPromotionBannerList: {
    record: ApiEndpoints.getPromotionBannerList,
    success: [dispatch(CartActions.getPromotionBannerListSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(CartActions.getPromotionBannerListFailure, 'wrappedError')],
  },

  updateEntryDetailByDTO: {
    record: ApiEndpoints.updateEntryDetailByDTOApi,
    data: record,
    success: [dispatch(CartActions.updateEntryDetailByDTOSuccess, 'copy')],
    failure: [dispatch(CartActions.updateEntryDetailByDTOFailure, 'wrappedError')],
  },
  setEntryDetailByDTO: {
    record: ApiEndpoints.setEntryDetailByDTOApi,
    data: record,
    success: [dispatch(CartActions.setEntryDetailByDTOSuccess, 'copy')],
    failure: [dispatch(CartActions.setEntryDetailByDTOFailure, 'wrappedError')],
  },
  addProductToCartByDTO: {
    record: ApiEndpoints.addProductToCartByDTOApi,
    data: record,
    success: [dispatch(CartActions.addProductToCartByDTOSuccess, 'copy')],
    failure: [dispatch(CartActions.addProductToCartByDTOFailure, 'wrappedError')],
  },
  getCartEntryDetails: {
    record: ApiEndpoints.getCartEntryDetailsApi,
    path: ({ payload }) => ({ entryNumber: payload.entryNumber }),
    data: ({ payload }) => ({ fields: payload.fields }),
    success: [dispatch(CartActions.getCartEntryDetailsSuccess, 'copy')],
    failure: [dispatch(CartActions.getCartEntryDetailsFailure, 'wrappedError')],
  },
  addProductToCart: {
    record: ApiEndpoints.addProductToCartApi,
    data({ payload: { code, fields, qty, pickupStore } }) {
      const given = Object.entries({ code, fields, qty, pickupStore }).filter(([, value]) => value != null);
      return new URLSearchParams(given).toString();
    },
    success: [dispatch(CartActions.addProductToCartSuccess, 'copy'), callback('payload.onSuccess')],
    failure: [dispatch(CartActions.addProductToCartFailure, 'wrappedError')],
  },
});
