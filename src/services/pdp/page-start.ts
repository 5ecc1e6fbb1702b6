import { all, call, delay, put, race, select, take } from 'redux-saga/effects';
import { PerfTraceName, traceEventStart, traceEventStop } from '@/analytics/perf-trace-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { queryCurrency } from '@/config/market-facts';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { offersTargetPromotions } from '@/rules/product/target-promotions';
import { MemberSession } from '@/session/member-session';
import { ActionTypes, PdpActions } from '@/store/pdp/actions';
import { ProductReviewActions } from '@/store/product-review/actions';
import type { FieldsOf } from '@/store/request-types';
import type { RootState } from '@/store/root-reducer';
import { type Call, defineCall, defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { productBlockCalls } from './blocks';
import { isBaseProduct, loadVariant, productDetailCalls } from './detail';
import { productExtraCalls } from './extras';

type Page = FieldsOf<typeof PdpActions.pdpInit>;

export const productStartCalls = defineCalls(PdpActions, {
  pdpInit: {
    afterLoss: { ignore: 'It only reads.' },
    // All product pages share one slice: late answers for the previous page would mix two products.
    mode: 'latest',
    *steps(run): Steps {
      yield race([call(loadPage, run), take([ActionTypes.PDP_TAKE_OVER, ActionTypes.PDP_UNMOUNT])]);
    },
    failure: [() => traceEventStop(PerfTraceName.PDP_START), callback('payload.onFailure', 'rawError')],
  },
});

/** Unlike the review pages' own call, it does not block the screen: the shopper can buy in the meantime. */
const loadReviews: Call<{ productCode: string }> = defineCall<{ productCode: string }>({
  record: ApiEndpoints.getProductReviewsApi,
  path: ({ request }) => ({ productCode: request.productCode }),
  lists: ['reviews'],
  success: [
    dispatch(PdpActions.setPdpReviews, 'copy'),
    dispatch(ProductReviewActions.getProductReviewsListSuccess, 'copy'),
  ],
});

/** Loads first what the page needs for its layout, then the rest. A part that fails does not stop the others. */
function* loadPage(run: Run<Page>): Steps {
  const { payload, state } = run;
  const { productCode, variantCodeCode, fields, isPointRedemption, onFailure } = payload;
  traceEventStart(PerfTraceName.PDP_START);
  yield put(PdpActions.setLoading(true));
  yield put(PdpActions.pdpInitDone(false));

  const detail = { fields, isPointRedemption, onFailure };
  const needsBase = isBaseProduct(productCode) && !(payload.isVariantChange && state.pdp.pdpData);
  yield all([
    needsBase && call(productDetailCalls.getProductDetail, { payload: { ...detail, productCode } }),
    call(loadVariant, run, { ...detail, productCode: variantCodeCode }),
  ]);
  payload.onUISuccess?.();

  // After a failed change of variant this is still the previous one.
  const { pdp }: RootState = yield select();
  yield* loadBlocks(run, pdp.pdpDataWithVariantData ?? { code: variantCodeCode });
  yield put(PdpActions.pdpInitDone(true));
  traceEventStop(PerfTraceName.PDP_START);

  if (!payload.onSuccess) return;
  if (BuConfigFlags.isProductRecommendationEnable()) yield* productBlockCalls.getProductRecommendation();
  payload.onSuccess();
}

/** By then the page shows its lower rows, which a later promotion would push away under the finger. */
const LONGEST_WAIT = 9_000;

function* loadTargetPromotions({ payload, market }: Run<Page>, shown: ProductWsDTO): Steps {
  const productCode = shown.baseProduct ?? payload.productCode;
  const member = { curr: queryCurrency(market) ?? '', segments: MemberSession.getSegments() };
  const request = { payload: { productCode, fields: 'FULL', ...member } };
  yield race([call(productExtraCalls.getTargetPromotions, request), delay(LONGEST_WAIT)]);
}

function* loadBlocks(run: Run<Page>, shown: ProductWsDTO): Steps {
  const { payload, state } = run;
  const { pdp } = state;
  const variant = { productCode: shown.code ?? '', fields: 'FULL' };
  const crossSelling = { ...variant, maxProductNumber: payload.maxProductNumber };
  const needs = (loaded: unknown) => !(payload.isVariantChange && loaded);
  yield all([
    needs(pdp.paymentDeliveryList) && call(productBlockCalls.getProductPaymentDeliveryList),
    call(productBlockCalls.getProductRedemptionList, { payload: variant }),
    payload.youMayAlsoLikeMethod === 'method1' &&
      needs(pdp.productCrossselling) &&
      call(productBlockCalls.getProductCrossselling, { payload: crossSelling }),
    call(productBlockCalls.getProductDetailPromotionTags, variant),
    payload.targetPromotions &&
      // Once the page is complete, another colour neither changes them nor brings back what came too late.
      needs(pdp.targetPromotions || pdp.pdpInitDone) &&
      offersTargetPromotions() &&
      call(loadTargetPromotions, run, shown),
    call(productBlockCalls.getProductMultiBuy, { payload: variant }),
    needs(pdp.breadcrumbData) &&
      call(productBlockCalls.getProductCodeBreadcrumb, { ...variant, productCode: payload.productCode }),
    call(loadReviews, variant),
    payload.virtualProductTnc === true && call(productBlockCalls.getVirtualProductTnc, { payload: variant }),
    ProductUtils.isEstampRedemptionEnable(shown) && call(productBlockCalls.getEstampProductDetail, variant),
  ]);
}
