import { all, call, put, select } from 'redux-saga/effects';
import { PerfTraceName, traceEventStart, traceEventStop } from '@/analytics/perf-trace-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ProductUtils } from '@/rules/product/product-utils';
import { PdpActions } from '@/store/pdp/actions';
import type { RootState } from '@/store/root-reducer';
import { ProductreviewSaga } from '../catalogue/product-review';
import { defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, type Steps } from '../engine/steps';
import { productBlockCalls } from './blocks';
import { productDetailCalls } from './detail';

export const productStartCalls = defineCalls(PdpActions, {
  pdpInit: {
    // All product pages share one slice: late answers for the page before would mix two products.
    mode: 'latest',
    steps: loadPage,
    failure: [() => traceEventStop(PerfTraceName.PDP_START), callback('payload.onFailure', 'rawError')],
  },
});

/** First what the page needs to lay itself out, then the rest. A part that fails stops none of the others. */
function* loadPage({ payload }: Run): Steps {
  const { productCode, variantCodeCode, fields, isPointRedemption, onFailure } = payload;
  const { getProductDetail, getProductStocklevelstatus } = productDetailCalls;
  traceEventStart(PerfTraceName.PDP_START);
  yield put(PdpActions.setLoading(true));
  yield put(PdpActions.pdpInitDone(false));

  const detail = { fields, isPointRedemption, onFailure };
  yield all([
    call(getProductDetail, { payload: { ...detail, productCode } }),
    call(getProductDetail, { payload: { ...detail, productCode: variantCodeCode, isPdpInit: true } }),
    call(getProductStocklevelstatus, { productCode: variantCodeCode }),
  ]);
  payload.onUISuccess?.();

  const variant = { productCode: variantCodeCode, fields: 'FULL' };
  const crossSelling = { ...variant, maxProductNumber: payload.maxProductNumber };
  yield all([
    call(productBlockCalls.getProductPaymentDeliveryList),
    call(productBlockCalls.getProductRedemptionList, { payload: variant }),
    payload.youMayAlsoLikeMethod === 'method1' &&
      call(productBlockCalls.getProductCrossselling, { payload: crossSelling }),
    call(productBlockCalls.getProductDetailPromotionTags, variant),
    call(productBlockCalls.getProductMultiBuy, { payload: variant }),
    call(productBlockCalls.getProductCodeBreadcrumb, { ...variant, productCode }),
    call(ProductreviewSaga.getProductReviewsList, { productCode: variantCodeCode }),
    payload.virtualProductTnc === true && call(productBlockCalls.getVirtualProductTnc, { payload: variant }),
  ]);
  const { pdp }: RootState = yield select();
  if (ProductUtils.isEstampRedemptionEnable(pdp.pdpDataWithVariantData)) {
    yield* productBlockCalls.getEstampProductDetail(variant);
  }
  yield put(PdpActions.pdpInitDone(true));
  traceEventStop(PerfTraceName.PDP_START);

  if (!payload.onSuccess) return;
  if (BuConfigFlags.isProductRecommendationEnable()) yield* productBlockCalls.getProductRecommendation();
  payload.onSuccess();
}
