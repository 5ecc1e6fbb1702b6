import { call, put, select } from 'redux-saga/effects';
import { RegionService } from '@/config/region-service';
import { ApiEndpoints } from '@/network/api-endpoints';
import { MemberSession, MemberType } from '@/session/member-session';
import { oauthClient, protectTokens } from '@/session/oauth';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { LoginActions } from '@/store/login/actions';
import { MyAccountActions } from '@/store/my-account/actions';
import { ProfileActions } from '@/store/profile/actions';
import { ProfileUserSelector } from '@/store/profile-user-selector';
import { WishlistActions } from '@/store/wishlist/actions';
import { cartLoadCalls } from '../../cart/loading';
import { defineCalls, send } from '../../engine/define-calls';
import { plainFormText } from '../../engine/form-text';
import type { Reply, Run } from '../../engine/run';
import { callback, dispatch, type Steps } from '../../engine/steps';
import { loadProfile } from '../profile';
import { deviceCalls } from './device';
import { logoutCalls } from './logout';

const nothing = () => undefined;

export const signInCalls = defineCalls(LoginActions, {
  getAuthTokenByApp2Token: {
    mode: 'latest',
    steps: exchangePreviousToken,
    success: [
      function* (): Steps {
        yield put(LoginActions.getUserAllInfo({}, nothing, nothing));
      },
      dispatch(MyAccountActions.myAccountInit),
      callback('onSuccess', 'response'),
    ],
    failure: [callback('onFailure', 'rawError')],
  },
  getUserAllInfo: {
    mode: 'latest',
    steps: loadSession,
    failure: [callback('onGetUserError', 'networkError')],
  },
  updateMobileLastActive: {
    mode: 'latest',
    record: ApiEndpoints.updateMobileLastActiveAPI,
    success: [callback('payload.onSucess', 'response')],
    failure: [callback('payload.onFailure', 'rawError')],
  },
});

/** Turns the token of the previous generation of the app into a sign-in. That app knew its own market alone. */
function* exchangePreviousToken(run: Run): Steps<Reply> {
  const baseSiteId = RegionService.getRegion() || run.market;
  const { xToken } = run.request.data;
  const reply = yield* send(run, {
    record: ApiEndpoints.oauthTokenAPI,
    data: plainFormText({ ...oauthClient(), grant_type: 'custom', xToken, base_site: baseSiteId }),
    check: ({ data }) => Boolean(data?.access_token && data.refresh_token),
  });
  const getTokenDate = Date.now();
  const data = yield call(protectTokens, reply.data);
  yield put(LoginActions.postGetTokenByUsernameAndPasswordSuccess({ ...data, baseSiteId, getTokenDate }));
  return { ...reply, data };
}

const cardHolders: MemberType[] = [MemberType.member, MemberType.elite, MemberType.pointroveVIP];

/** By the session's copy of the profile: the one that screens show is not replaced when the card is lost. */
function hasLostCard(): boolean {
  const card = MemberSession.getUserProfile()?.loyaltyInformation;
  return cardHolders.includes(MemberSession.getMemberType()) && (!card || card.cardStatus === 'LOST_STOLEN');
}

/** Loads what the app needs of a member who has just signed in, and tells of the bag before and after for a merge. */
function* loadSession({ request, state, market }: Run): Steps {
  const { updatedUUID, skipGetUsersUserId } = request.data ?? {};
  const oldCart = CartSelectors.getCartResponse(state);
  if (updatedUUID) yield* deviceCalls.postDeviceRegister({ updatedUUID });
  if (!skipGetUsersUserId || !ProfileUserSelector.userProfile(yield select())?.name) yield* loadProfile();

  if (hasLostCard()) {
    yield* logoutCalls.customerLogoutApi();
    yield put(LoginActions.clearUserTokenAndProfile({ baseSiteId: market }));
    yield* logoutCalls.deleteLogout({ payload: { skipCreateCart: true } });
    request.onGetUserError?.('login.200.card.lost');
    return;
  }

  yield put(WishlistActions.getDefaultWishlist({}));
  yield* cartLoadCalls.getAllCarts({ isFromLogin: true });
  if (!updatedUUID) {
    yield* deviceCalls.postDeviceRegister();
    yield put(ProfileActions.getProfileImage());
  }
  if (!request.onGetUserSuccess) return;
  request.onGetUserSuccess({
    response: '200',
    cartId: CartSelectors.cartGUID(yield select()),
    oldCartGuid: oldCart.guid,
    oldCartTotalUnitCount: Number.parseInt(String(oldCart.totalUnitCount), 10) || 0,
  });
  // What was chosen as a guest has gone over to the member's bags.
  yield put(LoginActions.setAnonymousUserAddressId(null));
  yield put(CartActions.setLocalExpressStore('', '', ''));
}
