/*
 * Loads a product's detail and its stock, and decides where each goes in the store. Both public
 * calls run a generator that builds the request and completes the answer: the detail may gain a
 * flash sale, the stock an order limit. `loadVariant` combines the two for a product page, running
 * them side by side but storing the stock only after the detail has succeeded. Whether a code
 * names a base product or a variant decides both which store action receives the detail and
 * whether a sale is requested.
 */
import { all, call, fork, join } from 'redux-saga/effects';
import { ApiEndpoints } from '@/network/api-endpoints';
import { FlashSaleApis } from '@/network/endpoints/feature-records';
import type { StockRecord } from '@/records/product';
import { MemberSession } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import { PdpActions } from '@/store/pdp/actions';
import type { FieldsOf } from '@/store/request-types';
import type { RootState } from '@/store/root-reducer';
import { type Call, type CallRequest, defineCall, defineCalls, send } from '../engine/define-calls';
import { productLists } from '../engine/record-lists';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, putOutcome, type Steps } from '../engine/steps';

type Detail = FieldsOf<typeof PdpActions.getProductDetail>;

/**
 * Matches the marker anywhere in the code, not just at the start.
 */
export const isBaseProduct = (code: string) => code.includes('BP_');

/** The product and how many there are of it. */
export const productDetailCalls = defineCalls(PdpActions, {
  getProductDetail: {
    isRead: true,
    steps: loadDetail,
    answersAs: ApiEndpoints.productDetailAPI,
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
    isRead: true,
    steps: loadStock,
    answersAs: ApiEndpoints.productStocklevelstatusApi,
    success: [dispatch(PdpActions.getProductStocklevelstatusSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(PdpActions.getProductStocklevelstatusFailure, 'wrappedError'), callback('onFail')],
  },
});

interface OneProduct {
  productCode: string;
}

/**
 * Shares `loadStock` with the public call but has no success step, so the result merely returns to
 * `loadVariant`, which chooses the moment to store it.
 */
const stockOf: Call<OneProduct> = defineCall<OneProduct>({ steps: loadStock });
const flashSaleOf: Call<OneProduct> = defineCall<OneProduct>({
  record: FlashSaleApis.getFlashSaleByProduct,
  path: ({ request }) => ({ productCode: request.productCode }),
});

/**
 * Requests a variant and its stock at once, but stores the stock second: it must never be shown with another variant.
 */
export function* loadVariant(run: Run, payload: Detail['payload']): Steps {
  // Forked, so the detail request below starts without waiting for the stock.
  const stockTask = yield fork(stockOf, { productCode: payload.productCode });
  const detail = yield* productDetailCalls.getProductDetail({ payload: { ...payload, isPdpInit: true } });
  // Waits for the stock even when the detail has failed, so no request is left running behind the
  // page.
  const stock: Reply | undefined = yield join(stockTask);
  // Both must have succeeded. If the detail failed, the store still holds the previous variant,
  // and this stock would belong to a different one.
  if (detail && stock?.data) yield putOutcome(run, PdpActions.getProductStocklevelstatusSuccess(stock.data));
}

function* loadStock(run: Run<OneProduct>): Steps<Reply> {
  const reply = yield* send(run, stockRequest(run.state, run.request.productCode));
  // The limit is filled in here, so `stockOf` and the public call return the same shape.
  return { ...reply, data: withLimit(reply.data) };
}

function* loadDetail(run: Run<Detail>): Steps<Reply> {
  const { productCode, fields, isPointRedemption, isRecommendation, isPdpInit } = run.payload;
  const detail: CallRequest = {
    record: ApiEndpoints.productDetailAPI,
    path: { productCode },
    data: { fields, isPointRedemption: isPointRedemption || undefined },
    lists: productLists,
    // An answer without a product code is no product, even if the request itself went through.
    check: ({ data }) => Boolean(data?.code),
  };
  // A sale is requested just for a variant on an opening page: `400041` with `isPdpInit`
  // qualifies, while `BP_400040` or a recommended product does not.
  const wantsSale = isPdpInit && !isRecommendation && !isBaseProduct(productCode);
  // The results keep the order of the list, and an `undefined` entry comes back as `undefined`, so
  // `sale` is empty when none was wanted.
  const [reply, sale]: [Reply, Reply | undefined] = yield all([
    call(send, run, detail),
    wantsSale ? call(flashSaleOf, { productCode }) : undefined,
  ]);
  // A failed request counts as no sale: the product still shows.
  const flashSale = sale?.data;
  // An empty object also means no sale. Attaching it would give the product a `flashSalePrice`
  // without content.
  if (!flashSale || Object.keys(flashSale).length === 0) return reply;
  return { ...reply, data: { ...reply.data, flashSalePrice: { ...flashSale } } };
}

/** A recommended product is not the one on the page: it goes to the caller only. */
function* storeDetail(run: Run<Detail>): Steps {
  const { productCode, isRecommendation } = run.payload;
  if (isRecommendation) return;
  // Goes by the code that was requested, not the one in the answer. `BP_400040` fills the base
  // product and `400040` the variant, so a page can hold both at once.
  const success = isBaseProduct(productCode)
    ? PdpActions.getProductDetailSuccess
    : PdpActions.getProductDetailWithVariantCodeSuccess;
  yield putOutcome(run, success(run.copy));
}

/** In express mode the stock of the store that delivers: a member's is in the cart, a guest's beside it. */
function stockRequest(state: RootState, productCode: string): CallRequest {
  // The fallback for shoppers outside express mode and for a guest whose store is not known.
  const general = { record: ApiEndpoints.productStocklevelstatusApi, path: { productCode } };
  if (!CartSelectors.expressMode(state)) return general;
  // The cart's guid goes along as data while the path stays the general one.
  if (MemberSession.isLogin()) return { ...general, data: { guid: CartSelectors.cartGUID(state) } };
  const storeId = CartSelectors.getAnonymousExpressDisplayName(state);
  // The store becomes part of the path, so a name with a slash must be encoded: `Harbour/Street`
  // is sent as `Harbour%2FStreet`.
  return storeId ? { record: ApiEndpoints.getProductStockLevelByStoreId, path: { productCode, storeId } } : general;
}

/** An order may contain the whole stock, unless the backend sets a limit. */
function withLimit(stock: StockRecord): StockRecord {
  // A level of 7 without a limit gives a limit of 7, and a level of 0 gives 0. A limit from the
  // backend stays, even if it exceeds the stock. A missing answer is returned as it is.
  return stock?.stockLevel !== undefined && stock.maxOrderQuantity === undefined
    ? { ...stock, maxOrderQuantity: stock.stockLevel }
    : stock;
}
