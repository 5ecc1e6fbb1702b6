import { put, select } from 'redux-saga/effects';
import { ApiEndpoints } from '@/network/api-endpoints';
import { requestMarket } from '@/network/request-market';
import { oauthClient } from '@/session/oauth';
import { AddressActions } from '@/store/address/actions';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { EWalletActions } from '@/store/e-wallet/actions';
import { InboxActions } from '@/store/inbox/actions';
import { LiveChatActions } from '@/store/live-chat/actions';
import { LoginActions } from '@/store/login/actions';
import { MemberPointsActions } from '@/store/member-points/actions';
import { PdpActions } from '@/store/pdp/actions';
import { ProfileActions } from '@/store/profile/actions';
import type { FieldsOf } from '@/store/request-types';
import type { RootState } from '@/store/root-reducer';
import { UserType } from '@/store/user-selectors';
import { defineCalls } from '../../engine/define-calls';
import { plainFormText } from '../../engine/form-text';
import type { Run } from '../../engine/run';
import { callback, dispatch, putOutcome, type Steps } from '../../engine/steps';
import { deviceCalls } from './device';

export const logoutCalls = defineCalls(LoginActions, {
  customerLogoutApi: {
    mode: 'latest',
    record: ApiEndpoints.customerLogoutApi,
    data: '',
    success: [callback('onSuccess', 'response')],
    failure: [callback('onFailure', 'rawError')],
    afterLoss: { ignore: 'The phone forgets the member in any case.' },
  },
  deleteLogout: {
    mode: 'latest',
    record: ApiEndpoints.postToLogout,
    data: ({ market }) => plainFormText({ base_site: market, ...oauthClient(), grant_type: 'client_credentials' }),
    success: [
      callback('onSuccess', 'body'),
      // First, so that the device is registered as a guest's.
      dropTokens,
      () => deviceCalls.postDeviceRegister(),
      dispatch(LoginActions.deleteLogoutSuccess, 'copyWithMarket'),
      forgetMember,
    ],
    failure: [
      callback('onError', 'rawError'),
      dispatch(LoginActions.deleteLogoutFailure, 'rawError'),
      // Without tokens the member is signed out whatever the server says, and the next shopper must not see their data.
      forgetMember,
    ],
    afterLoss: { ignore: 'It only asks for the token of a guest.' },
  },
  clearUserAllInfo: {
    mode: 'latest',
    steps: (run) => clearMemberState(run, run.payload),
    isRead: true,
  },
});

/** Unless the caller has done so, or the tokens belong to a newer sign-in. */
function* dropTokens({ market, state, isOfFormerMember }: Run): Steps {
  if (state.user.user[market] && !isOfFormerMember)
    yield put(LoginActions.clearUserTokenAndProfile({ baseSiteId: market }));
}

function* forgetMember(run: Run<FieldsOf<typeof LoginActions.deleteLogout>>): Steps {
  // The member is still signed in after a failed logout, or a new one signed in while the logout was slow.
  const { user }: RootState = yield select();
  if (user.user[run.market]) return;
  yield* clearMemberState(run, {
    baseSiteId: run.market,
    // A shopper who has changed the market in the meantime keeps their bag there.
    isSwitchingStore: run.market !== requestMarket(),
    skipCreateCart: run.request.params?.skipCreateCart,
    guid: CartSelectors.cartGUID(yield select()),
  });
  yield put(LoginActions.setAesEncryptionIV());
}

interface Clearing {
  baseSiteId: string;
  /** The bag is left to the start of the new market. */
  isSwitchingStore?: boolean;
  skipCreateCart?: boolean;
  /** Of the bag that is shown. */
  guid?: string;
}

/**
 * Also runs for a change of market, which is not a sign-out. What a sign-out clears is listed in `store/sign-out.ts`.
 */
const emptyAnswers = (baseSiteId: string) => [
  // Not empty lists, which the next member's counters would show as 0 until theirs have loaded.
  PdpActions.getPersonalizedDataSuccess(),
  ECouponVoucherActions.getUsersUserIdCouponsSuccess(),
  ECouponVoucherActions.getUsersUserIdOvravouchersSuccess(),
  // The checkout's list.
  ECouponVoucherActions.getUsersUserIdOvravouchersSuccess(undefined, {}),
  InboxActions.postInboxCountSuccess(),
  ProfileActions.getUsersUserIdSuccess(),
  LoginActions.clearUserProfile({ baseSiteId }),
  AddressActions.getAddressesSuccess(),
  EWalletActions.getEWalletCardListSuccess({}),
  EWalletActions.getListOfBothCouponAndVoucherOfAUserSuccess({}),
  MemberPointsActions.getUsersUserIdMemberPointBalanceSuccess({}),
  LiveChatActions.deleteZendeskMessages(),
  ProfileActions.getProfileImageSuccess({}),
  ECouponVoucherActions.getAllEstampForCurrentCustomerSuccess(),
  ProfileActions.setOmniChatHashedId(''),
];

function* clearMemberState(run: Run, { baseSiteId, isSwitchingStore, skipCreateCart, guid }: Clearing): Steps {
  for (const action of emptyAnswers(baseSiteId)) yield putOutcome(run, action);
  if (isSwitchingStore) return;
  yield put(CartActions.setIsExpressMode(false));
  // Restores a guest's bag.
  if (guid && guid !== UserType.anonymous) yield put(CartActions.getACart({ isClearUserInfo: true }));
  // The load creates a bag, unless the guest has already created one.
  else if (!skipCreateCart) yield put(CartActions.getAllCarts());
}
