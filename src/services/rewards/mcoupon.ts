import { asList } from '@/basics/as-list';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { MCouponRecord, MCouponReply } from '@/records/coupon';
import { CouponDetailActions } from '@/store/coupon-detail/actions';
import { McouponActions as Actions } from '@/store/mcoupon/actions';
import type { RootState } from '@/store/root-reducer';
import { type Call, defineCalls, send } from '../engine/define-calls';
import { outcome } from '../engine/outcome';
import { isRealAnswer, isRealList } from '../engine/real-answer';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';
import { repairProfile } from '../member/profile';

const coupon = ({ payload }: Run<{ payload: number }>) => ({ mcouponId: payload });

/** The coupon that its own page has loaded last. */
const openedCoupon = ({ mcoupon }: RootState): MCouponRecord | undefined =>
  (mcoupon.couponDetailData as MCouponReply<MCouponRecord> | undefined)?.data;

/** How often the member had redeemed the coupon at the press, if a page has shown it. */
function timesBefore({ payload, state }: Run<{ payload: number }>): number | undefined {
  const known = [openedCoupon(state), ...asList(state.mcoupon.data?.mcouponList)];
  return known.find((record) => record?.id === payload)?.userRedeemTimes;
}

/** Both requests about a store's coupons call back with the whole response, before it is stored. */
const aboutStore = (name: 'postCouponReferStore' | 'postCouponReferStoreIsUsed') => ({
  mode: 'latest' as const,
  isRead: true as const,
  before: [repairProfile(`saga ${name}`)],
  data: ({ request }: Run<{ storeName: string }>) => ({ storeName: request.storeName }),
  check: isRealAnswer,
  success: [requireStillSignedIn, callback('onSuccess', 'response'), dispatch(Actions[`${name}Success`], 'copy')],
  failure: [callback('onFailure', 'rawError'), dispatch(Actions[`${name}Failure`], 'wrappedError')],
});

/** The coupons that members show in a store. The middleware identifies the member by the stored profile. */
export const McouponSaga = defineCalls(Actions, {
  postCouponList: {
    isRead: true,
    before: [repairProfile('saga postCouponList')],
    record: ApiEndpoints.mCouponListAPI,
    check: isRealList,
    data: ({ request }) => ({ type: request.isUsed ? 'USED' : 'UNUSED' }),
    success: [requireStillSignedIn, dispatch(Actions.postCouponListSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(Actions.postCouponListFailure, 'wrappedError'), callback('onFailure', 'networkError')],
  },
  postCouponReferStore: { record: ApiEndpoints.mCouponReferStoreAPI, ...aboutStore('postCouponReferStore') },
  postCouponReferStoreIsUsed: {
    record: ApiEndpoints.mCouponReferStoreIsUsedAPI,
    ...aboutStore('postCouponReferStoreIsUsed'),
  },
  postRedeemCoupon: {
    mode: 'latest',
    before: [repairProfile('saga postRedeemCoupon')],
    record: ApiEndpoints.mCouponRedeemAPI,
    data: coupon,
    // Some failures of the middleware arrive as answers; they must not be mistaken for a redemption.
    check: ({ data }) => Boolean(data?.data),
    success: [requireStillSignedIn, callback('onSuccess', 'body'), dispatch(Actions.postRedeemCouponSuccess, 'copy')],
    failure: [dispatch(Actions.postRedeemCouponFailure, 'wrappedError'), callback('onFailure', 'networkError')],
    afterLoss: {
      // Some coupons can be redeemed several times.
      *findResult(run): Steps<Reply | false> {
        const { data } = yield* send(run, {
          record: ApiEndpoints.mCouponDetailAPI,
          data: coupon,
          check: (reply) => Boolean(reply.data?.data),
        });
        const before = timesBefore(run);
        if (before === undefined) throw new Error('Nobody knows how often the coupon was redeemed before');
        const isRedeemed = (data.data?.userRedeemTimes ?? 0) > before;
        return isRedeemed && { status: 200, data: { data: { mcouponId: run.payload } } };
      },
      alsoAfterRefusal: true,
      isRefusedWhenBusy: true,
      shown: {
        on: ['promotion_coupoqrcode'],
        // The page below may load a newer list, which the coupon's own page does not show.
        isIn(state, run) {
          const coupon = openedCoupon(state);
          return coupon?.id === run.payload && (coupon.userRedeemTimes ?? 0) > (timesBefore(run) ?? 0);
        },
      },
    },
  },
  postCouponDetail: {
    mode: 'latest',
    isRead: true,
    before: [repairProfile('saga postCouponDatail')],
    record: ApiEndpoints.mCouponDetailAPI,
    check: isRealAnswer,
    data: coupon,
    success: [requireStillSignedIn, callback('onSuccess', 'body'), dispatch(Actions.postCouponDetailSuccess, 'copy')],
    failure: [callback('onFailure', 'networkError'), dispatch(Actions.postCouponDetailFailure, 'wrappedError')],
  },
  postUpdateCouponExpired: {
    mode: 'latest',
    before: [repairProfile('saga postUpdateCouponExpired')],
    record: ApiEndpoints.mCouponExpiredAPI,
    check: isRealAnswer,
    data: coupon,
    ...outcome(Actions, 'postUpdateCouponExpired'),
    afterLoss: { sendAgain: 'A code that is closed stays closed' },
  },
});

type DetailRequest = ReturnType<typeof CouponDetailActions.getCouponDetail>;

/** All about one coupon. */
export const SampleSaga = defineCalls(CouponDetailActions, {
  getCouponDetail: {
    mode: 'latest',
    isRead: true,
    record: ApiEndpoints.mCouponDetailAPI,
    data: ({ payload }: Run<DetailRequest>) => ({ mcouponId: payload.mcouponId }),
    success: [dispatch(CouponDetailActions.getCouponDetailSuccess, 'body')],
    failure: [dispatch(CouponDetailActions.getCouponDetailFailure, 'wrappedError')],
  },
});

/** Coupon calls that are switched off and reach no backend. */
export const IdleMCouponSaga: Record<string, Call> = {};
