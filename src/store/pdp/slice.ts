import type { Breadcrumb } from '@/records/catalogue';
import type {
  EStampPeriod,
  MultiBuyRecord,
  PaymentDeliveryOption,
  ProductList,
  ProductPromotions,
  ProductWsDTO,
  StockRecord,
  VirtualProductTerms,
} from '@/records/product';
import type { RecommendedCodes } from '@/records/product-page';
import type { AppAction } from '../create-actions';
import { createReducer, failure, fetching, type Handler } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

/** Codes of the products that the member wished for and asked to be told about. */
export interface PersonalizedData {
  wishlistProductCodeList?: string[];
  productInterestsProductCodeList?: string[];
}

/** What is loaded for one product page. */
export interface ProductPageData {
  /** The base product. */
  pdpData?: ProductWsDTO;
  /** The variant on show, with its flash-sale price when one runs. */
  pdpDataWithVariantData?: ProductWsDTO;
  stockData?: StockRecord;
  pdpPromotionTags?: ProductPromotions;
  /** Those made for the member. */
  targetPromotions?: ProductPromotions;
  pdpMutilBuy?: MultiBuyRecord;
  pdpEstampData?: EStampPeriod[];
  breadcrumbData?: Breadcrumb[];
  paymentDeliveryList?: PaymentDeliveryOption[];
  productRedemptionList?: ProductList;
  productCrossselling?: ProductList;
  recommendatedProduct?: RecommendedCodes;
  virtualProductTnc?: VirtualProductTerms;
  pdpReviews?: { reviews?: unknown[] };
  /** All of this was answered, or has failed. False again while it is reloaded. */
  pdpInitDone?: boolean;
}

/** The slice serves the product page that is in front. */
export interface PdpState extends ProductPageData {
  loading: boolean;
  error: unknown;
  action: string;
  pdpInitDone: boolean;
  pdpError?: unknown;
  /** Identifies the product page whose data this is. Undefined once another screen has requested a product. */
  owner?: string;
  personalizedData?: PersonalizedData;
  /** Set while those lists load: the member's changes in the meantime, which the answer may not include yet. */
  personalizedChanges?: AppAction[];
  /** The last request for them failed: they may be outdated, or hold only what was changed since. */
  isPersonalizedDataDue?: boolean;
  /** How often the foundation finder was asked since the app started. */
  foundationCount: number;
}

export const initialState: PdpState = {
  loading: false,
  error: null,
  action: '',
  pdpInitDone: false,
  foundationCount: 0,
};

type CodeList = keyof PersonalizedData;

/** Adds codes to one list. While that list or the codes are missing, both lists start afresh. */
const adding = (list: CodeList, other: CodeList) => (state: PdpState, ids?: string[]) => {
  const stored = state.personalizedData?.[list];
  const personalizedData =
    stored && ids
      ? { ...state.personalizedData, [list]: [...stored, ...ids.filter((code) => !stored.includes(code))] }
      : { [list]: ids, [other]: [] };
  return { ...state, personalizedData };
};

const removing =
  (list: CodeList) =>
  (state: PdpState, ids: string[] = []) => {
    const stored = state.personalizedData?.[list];
    return stored
      ? { ...state, personalizedData: { ...state.personalizedData, [list]: stored.filter((c) => !ids.includes(c)) } }
      : state;
  };

const listChanges: Record<string, (state: PdpState, ids?: string[]) => PdpState> = {
  [ActionTypes.SET_WISHLIST_PERSONALIZED]: adding('wishlistProductCodeList', 'productInterestsProductCodeList'),
  [ActionTypes.DEL_WISHLIST_PERSONALIZED]: removing('wishlistProductCodeList'),
  [ActionTypes.SET_NOTIFY_ME_PERSONALIZED]: adding('productInterestsProductCodeList', 'wishlistProductCodeList'),
  [ActionTypes.DEL_NOTIFY_ME_PERSONALIZED]: removing('productInterestsProductCodeList'),
};

const changeList: Handler<PdpState> = (state, action) => {
  const { personalizedChanges } = state;
  const next = listChanges[action.type]?.(state, action.ids) ?? state;
  return personalizedChanges ? { ...next, personalizedChanges: [...personalizedChanges, action] } : next;
};

/** The lists as the backend knew them, with what the member has changed since they were asked for. */
const withLists = (
  { personalizedChanges = [], isPersonalizedDataDue, ...state }: PdpState,
  personalizedData?: PersonalizedData,
): PdpState => personalizedChanges.reduce(changeList, { ...state, loading: false, personalizedData });

/** The next product starts from an empty page; what belongs to the member or the shop stays. */
const emptied = ({
  personalizedData,
  personalizedChanges,
  isPersonalizedDataDue,
  paymentDeliveryList,
  foundationCount,
}: PdpState): PdpState => ({
  ...initialState,
  personalizedData,
  personalizedChanges,
  isPersonalizedDataDue,
  paymentDeliveryList,
  foundationCount,
});

const sellingPrice = (product?: ProductWsDTO) => (product?.ovraMarkDownPrice ?? product?.ovraPrice)?.value;

/** Data of the previous variant is dropped. Offers stay between colours of one price, until reloaded. */
function withVariant(state: PdpState, variant: ProductWsDTO): PdpState {
  const before = state.pdpDataWithVariantData;
  const next = { ...state, loading: false, pdpDataWithVariantData: variant };
  if (!before || before.code === variant.code) return next;
  const isAlike = before.baseProduct === variant.baseProduct && sellingPrice(before) === sellingPrice(variant);
  const offers = isAlike ? {} : { pdpMutilBuy: undefined, pdpPromotionTags: undefined };
  return { ...next, ...offers, stockData: undefined, pdpEstampData: undefined };
}

export const reducer = createReducer(initialState, {
  ...requestHandlers<PdpState>({
    [ActionTypes.GET_PRODUCT_STOCKLEVELSTATUS]: 'stockData',
    [ActionTypes.GET_PRODUCT_DETAIL_PROMOTION_TAGS]: 'pdpPromotionTags',
    [ActionTypes.GET_PRODUCT_MULTI_BUY]: 'pdpMutilBuy',
    [ActionTypes.GET_ESTAMP_PRODUCT_DETAIL]: 'pdpEstampData',
    [ActionTypes.GET_PRODUCT_CODE_BREADCRUMB]: (answer) => ({ breadcrumbData: answer?.breadcrumbs ?? answer }),
    [ActionTypes.GET_PRODUCT_PAYMENT_DELIVERY_LIST]: 'paymentDeliveryList',
    [ActionTypes.GET_PRODUCT_REDEMPTION_LIST]: 'productRedemptionList',
    [ActionTypes.GET_PRODUCT_CROSSSELLING]: 'productCrossselling',
    [ActionTypes.GET_PRODUCT_RECOMMENDATION]: 'recommendatedProduct',
  }),

  [ActionTypes.SET_LOADING]: (state, { loading }) => ({ ...state, loading }),
  [ActionTypes.PDP_INIT_DONE]: (state, { isDone }) => ({
    ...state,
    pdpInitDone: isDone,
    loading: isDone ? false : state.loading,
  }),
  [ActionTypes.PDP_UNMOUNT]: emptied,
  [ActionTypes.PDP_TAKE_OVER]: (state, { owner, data }) => ({ ...emptied(state), ...data, owner }),
  [ActionTypes.SET_PDP_REVIEWS]: (state, { data }) => ({ ...state, pdpReviews: data }),

  [ActionTypes.PDP_INIT]: (state, { payload }) => ({ ...state, pdpError: undefined, owner: payload?.owner }),
  // A recommended product goes to the caller only, and no success action follows.
  [ActionTypes.GET_PRODUCT_DETAIL]: (state, { payload }) =>
    payload?.isRecommendation ? state : { ...fetching(state), pdpError: undefined, owner: undefined },
  [ActionTypes.GET_PRODUCT_DETAIL_SUCCESS]: (state, { data }) => ({ ...state, loading: false, pdpData: data }),
  [ActionTypes.GET_PRODUCT_DETAIL_WITH_VARIANT_CODE_SUCCESS]: (state, { data }) => withVariant(state, data),
  [ActionTypes.GET_PRODUCT_DETAIL_FAILURE]: (state, action) => ({ ...failure(state, action), pdpError: action.error }),

  [ActionTypes.GET_TARGET_PROMOTIONS_SUCCESS]: (state, { type, payload }) => ({
    ...state,
    action: type,
    loading: false,
    targetPromotions: payload,
  }),
  [ActionTypes.GET_VIRTUAL_PRODUCT_TNC_SUCCESS]: (state, { type, payload }) => ({
    ...state,
    action: type,
    loading: false,
    virtualProductTnc: payload?.virtualProductTNCs?.[0] ?? {},
  }),

  // Without a product on the page it gets no answer.
  [ActionTypes.GET_PRODUCT_RECOMMENDATION]: (state) => state,
  [ActionTypes.REMOVE_PRODUCT_RECOMMENDATION]: (state) => ({ ...state, recommendatedProduct: undefined }),
  [ActionTypes.SET_FOUNDATION_COUNT]: (state, { foundationCount }) => ({ ...state, foundationCount }),

  [ActionTypes.GET_PERSONALIZED_DATA]: (state) => ({
    ...fetching(state),
    personalizedChanges: state.personalizedChanges ?? [],
  }),
  [ActionTypes.GET_PERSONALIZED_DATA_SUCCESS]: (state, { data }) => withLists(state, data),
  [ActionTypes.GET_PERSONALIZED_DATA_FAILURE]: (state, action) => ({
    ...failure(state, action),
    personalizedChanges: undefined,
    isPersonalizedDataDue: true,
  }),
  ...Object.fromEntries(Object.keys(listChanges).map((type) => [type, changeList])),
});
