/*
 * Defines the requests that fill the separate blocks of a product page, such as promotions,
 * redemption, delivery options and breadcrumb. Most entries come from `block`, which supplies a
 * default path, data and outcome, and lets a row replace them. The recommendation entry is written
 * out in full because it takes its product from the store instead of from the request. Answers go
 * to the store as they came, except that delivery options are filtered and promotions with a
 * repeated tag are thinned out first.
 */
import { put } from 'redux-saga/effects';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { EndpointRecord } from '@/network/endpoint-record';
import type { PaymentDeliveryOption, ProductPromotions } from '@/records/product';
import { PdpActions } from '@/store/pdp/actions';
import { type CallRow, defineCalls, withMarketPath } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { type Creator, dispatch, type Steps } from '../engine/steps';

/**
 * `maxProductNumber` matters to cross-selling alone; the other blocks read just the code and the
 * fields.
 */
interface OneProduct {
  productCode?: string;
  fields?: string;
  maxProductNumber?: number;
}

/** Some requests have their fields in a payload, others beside it. */
type Asked = OneProduct & { payload?: OneProduct };
/**
 * The payload wins as a whole and the two are not merged: if it is present but lacks `fields`, the
 * `fields` beside it are not consulted.
 */
const asked = ({ payload, request }: Run<Asked>): OneProduct => payload ?? request;

/** One block of the product page: it loads independently, and the result only goes to the store. */
function block<Body>(
  record: EndpointRecord<Body, unknown>,
  success: Creator,
  failure: Creator,
  row: Partial<CallRow<Asked, Body>> = {},
): CallRow<Asked, Body> {
  // The order matters: `row` is spread last, so its keys replace the defaults. An explicit `data:
  // undefined` therefore removes the default data, whereas leaving the key out keeps it. A row's
  // own `success` replaces the whole list, so it has to dispatch the success action itself.
  return {
    record,
    path: (run) => ({ productCode: asked(run).productCode }),
    data: (run) => ({ fields: asked(run).fields }),
    success: [dispatch(success, 'copy')],
    failure: [dispatch(failure, 'wrappedError')],
    ...row,
  } as CallRow<Asked, Body>;
}

export const productBlockCalls = defineCalls(PdpActions, {
  getEstampProductDetail: block(
    ApiEndpoints.productEstampDetailAPI,
    PdpActions.getEstampProductDetailSuccess,
    PdpActions.getEstampProductDetailFailure,
    { data: undefined },
  ),
  getProductDetailPromotionTags: block(
    ApiEndpoints.productDetailPromotionTagsAPI,
    PdpActions.getProductDetailPromotionTagsSuccess,
    PdpActions.getProductDetailPromotionTagsFailure,
    {
      lists: ['ovraPromotions?'],
      success: [dispatch(PdpActions.getProductDetailPromotionTagsSuccess, ({ copy }) => withoutRepeatedTags(copy))],
    },
  ),
  getProductRedemptionList: block(
    ApiEndpoints.productDetailRedemptionAPI,
    PdpActions.getProductRedemptionListSuccess,
    PdpActions.getProductRedemptionListFailure,
    { data: undefined },
  ),
  getProductPaymentDeliveryList: block(
    ApiEndpoints.productDetailPaymentDeliveryAPI,
    PdpActions.getProductPaymentDeliveryListSuccess,
    PdpActions.getProductPaymentDeliveryListFailure,
    {
      path: undefined,
      data: undefined,
      success: [
        dispatch(PdpActions.getProductPaymentDeliveryListSuccess, ({ result }) =>
          result?.filter(
            ({ mapToKey }: PaymentDeliveryOption) => mapToKey !== 'SF_LOCKER' || BuConfigFlags.isSFLockerEnable(),
          ),
        ),
      ],
    },
  ),
  getProductCrossselling: block(
    ApiEndpoints.productDetailProductCrosssellingAPI,
    PdpActions.getProductCrosssellingSuccess,
    PdpActions.getProductCrosssellingFailure,
    {
      // Reads the payload directly, not through `asked`, so fields passed beside a payload would
      // not arrive here, though the default path would still find the product code. The limit
      // changes its name on the way: `maxProductNumber: 4` is sent as `maxProductCount: 4`. The
      // switches are strings, and best sellers are the one kind requested.
      data: ({ payload }) => ({
        fields: payload?.fields,
        maxProductCount: payload?.maxProductNumber,
        showCrossSelling: 'false',
        showUpSelling: 'false',
        showAffinitySelling: 'false',
        showNewProduct: 'false',
        showBestSeller: 'true',
        showSameBrand: 'false',
      }),
    },
  ),
  getProductMultiBuy: block(
    ApiEndpoints.productMuiltBuyAPI,
    PdpActions.getProductMultiBuySuccess,
    PdpActions.getProductMultiBuyFailure,
    { lists: ['ovraMultiBuyPromotionList?'] },
  ),
  getProductCodeBreadcrumb: block(
    ApiEndpoints.getProductCodeBreadcrumbApi,
    PdpActions.getProductCodeBreadcrumbSuccess,
    PdpActions.getProductCodeBreadcrumbFailure,
  ),
  getVirtualProductTnc: block(
    ApiEndpoints.getVirtualProductTnc,
    PdpActions.getVirtualProductTncSuccess,
    PdpActions.getVirtualProductTncFailure,
  ),
  getProductRecommendation: {
    isRead: true,
    // A product that did not load has no related ones.
    when: ({ state }) => Boolean(state.pdp.pdpDataWithVariantData?.code),
    before: [
      function* ({ state }): Steps {
        // Clears the products recommended for the previous product, so that they do not stay
        // beside the new one. Without any stored there is nothing to dispatch.
        if (state.pdp.recommendatedProduct) yield put(PdpActions.removeProductRecommendation({}));
      },
    ],
    record: withMarketPath(ApiEndpoints.getProductRecommendation, BuConfigFlags.getProductRecommendationApi),
    // The same field that `when` tests, so the code is present once the request is built.
    path: ({ state }) => ({ productCode: state.pdp.pdpDataWithVariantData?.code }),
    success: [dispatch(PdpActions.getProductRecommendationSuccess, 'copy')],
    failure: [dispatch(PdpActions.getProductRecommendationFailure, 'wrappedError')],
  },
});

/** Of promotions with the same tag only the first is shown; those without a tag all are. */
function withoutRepeatedTags(answer: ProductPromotions) {
  // Without a list there is nothing to compare, and the answer passes through unchanged.
  if (!answer.ovraPromotions) return answer;
  // Lives for one answer, so a tag seen in an earlier answer does not hide a promotion in this
  // one.
  const seen = new Set<string>();
  const ovraPromotions = answer.ovraPromotions.filter(({ tag }) => {
    const code = tag?.ovraTagCode;
    if (!code) return true;
    // `add` returns the set, which is truthy, so one expression both keeps the first promotion and
    // remembers its tag. Tags A, A, none, B, none become A, none, B, none, in the original order.
    return !seen.has(code) && seen.add(code);
  });
  // A new object, so the answer that was passed in keeps its full list.
  return { ...answer, ovraPromotions };
}
