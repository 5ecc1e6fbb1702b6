import { ApiEndpoints } from '@/network/api-endpoints';
import { FlashSaleApis } from '@/network/endpoints/feature-records';
import type { StockRecord } from '@/records/product';
import { MemberSession } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import { PdpActions } from '@/store/pdp/actions';
import type { RootState } from '@/store/root-reducer';
import { type CallRequest, defineCalls, send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, putOutcome, type Steps } from '../engine/steps';

const isBaseProduct = (code: string) => code.includes('BP_');

/** The product and how many there are of it. */
export const productDetailCalls = defineCalls(PdpActions, {
  getProductDetail: {
    steps: loadDetail,
    success: [
      storeDetail,
      callback('payload.onSuccess', ({ payload, body }) => (payload.isRecommendation ? body : undefined)),
    ],
    failure: [
      callback('payload.onFailure', 'networkError'),
      dispatch(PdpActions.getProductDetailFailure, 'wrappedError'),
    ],
  },
  getProductStocklevelstatus: {
    *steps(run): Steps<Reply> {
      const reply = yield* send(run, stockRequest(run.state, run.request.productCode));
      return { ...reply, data: withLimit(reply.data) };
    },
    success: [dispatch(PdpActions.getProductStocklevelstatusSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(PdpActions.getProductStocklevelstatusFailure, 'wrappedError'), callback('onFail')],
  },
});

function* loadDetail(run: Run): Steps<Reply> {
  const { productCode, fields, isPointRedemption, isRecommendation, isPdpInit } = run.payload;
  const path = { productCode };
  const reply = yield* send(run, {
    record: ApiEndpoints.productDetailAPI,
    path,
    data: { fields, isPointRedemption: isPointRedemption || undefined },
    check: ({ data }) => Boolean(data),
  });
  if (!isPdpInit || isRecommendation || isBaseProduct(productCode)) return reply;
  const { data: flashSale } = yield* send(run, { record: FlashSaleApis.getFlashSaleByProduct, path });
  if (!flashSale || Object.keys(flashSale).length === 0) return reply;
  return { ...reply, data: { ...reply.data, flashSalePrice: { ...flashSale } } };
}

/** A recommended product is not the one on the page: only who asked gets it. */
function* storeDetail(run: Run): Steps {
  const { productCode, isRecommendation } = run.payload;
  if (isRecommendation) return;
  const success = isBaseProduct(productCode)
    ? PdpActions.getProductDetailSuccess
    : PdpActions.getProductDetailWithVariantCodeSuccess;
  yield putOutcome(run, success(run.copy));
}

/** In express mode the stock of the shop that delivers: a member's stands on the cart, a guest's beside it. */
function stockRequest(state: RootState, productCode: string): CallRequest {
  const general = { record: ApiEndpoints.productStocklevelstatusApi, path: { productCode } };
  if (!CartSelectors.expressMode(state)) return general;
  if (MemberSession.isLogin()) return { ...general, data: { guid: CartSelectors.cartGUID(state) } };
  const storeId = CartSelectors.getAnonymousExpressDisplayName(state);
  return storeId ? { record: ApiEndpoints.getProductStockLevelByStoreId, path: { productCode, storeId } } : general;
}

/** An order may hold all that is there, unless the backend names a limit. */
function withLimit(stock: StockRecord): StockRecord {
  return stock?.stockLevel !== undefined && stock.maxOrderQuantity === undefined
    ? { ...stock, maxOrderQuantity: stock.stockLevel }
    : stock;
}
