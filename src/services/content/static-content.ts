import { ApiEndpoints } from '@/network/api-endpoints';
import { StaticContentActions } from '@/store/static-content/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';

/** Categories that have another name in the middleware, and that belong to no coupon. */
const categories: Partial<Record<string, string>> = {
  followUs: 'followUs',
  checkoutThankyou: 'CHECK_OUT_THANK_YOU_PAGE',
};

export const StaticContentSaga = defineCalls(StaticContentActions, {
  getStaticContentListCategory: {
    mode: 'latest',
    record: ApiEndpoints.staticContentListAPI,
    data({ request: { params } }) {
      const category = categories[params?.category];
      return category ? { category } : { mcouponId: params?.mcouponId, category: params?.category };
    },
    success: [
      callback('onSuccess', 'body'),
      dispatch(StaticContentActions.getStaticContentListSuccessCategory, 'copy'),
    ],
    failure: [
      dispatch(StaticContentActions.getStaticContentListFailureCategory, 'wrappedError'),
      callback('onError', 'networkError'),
    ],
  },
  getContactUsList: {
    mode: 'latest',
    record: ApiEndpoints.contactUsListAPI,
    success: [dispatch(StaticContentActions.getContactUsListSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(StaticContentActions.getContactUsListFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
  getFaq: {
    mode: 'latest',
    record: ApiEndpoints.faqAPI,
    data: ({ request }) => ({ fields: request.fields }),
    success: [dispatch(StaticContentActions.getFaqSuccess, 'copy')],
    failure: [dispatch(StaticContentActions.getFaqFailure, 'wrappedError')],
  },
});
