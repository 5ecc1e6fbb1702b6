import { call, put } from 'redux-saga/effects';
import { CrashReporting } from '@/analytics/crash-reporting';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { RegionService } from '@/config/region-service';
import { ApiEndpoints } from '@/network/api-endpoints';
import { oauthClient, protectTokens } from '@/session/oauth';
import { TokenCrypto } from '@/session/token-crypto';
import { CartActions } from '@/store/cart/actions';
import { LoginActions } from '@/store/login/actions';
import { signInTime } from '@/store/login/sign-in-time';
import { MyAccountActions } from '@/store/my-account/actions';
import type { FieldsOf } from '@/store/request-types';
import { defineCalls, send } from '../../engine/define-calls';
import { formText, plainFormText } from '../../engine/form-text';
import type { Reply, Run } from '../../engine/run';
import { callback, dispatch, type Steps, stepIf } from '../../engine/steps';
import { requireStillSignedIn } from '../../engine/still-signed-in';
import { loginError } from './login-error';
import { hasTokens, requestTokens, signOutEarlier } from './tokens';

const nothing = () => undefined;

type SocialSignIn = Run<FieldsOf<typeof LoginActions.postSocialMedia>>;

const isApple = ({ request }: SocialSignIn) => String(request.loginType).toLowerCase() === 'apple';
const isLinking = ({ request }: SocialSignIn) => request.loginType === 'Link-FACEBOOK';

/** The ways to a member's tokens. */
export const grantCalls = defineCalls(LoginActions, {
  postGetTokenByUsernameAndPassword: {
    mode: 'latest',
    steps: (run) => {
      const { username, password } = run.request.params;
      return requestTokens(run, {
        record: ApiEndpoints.postGetTokenByUsernameAndPassword,
        // Name and password come encoded: see `encodeCredentials`.
        data: plainFormText({ username, password, base_site: run.market, ...oauthClient(), grant_type: 'password' }),
      });
    },
    answersAs: ApiEndpoints.postGetTokenByUsernameAndPassword,
    success: [
      signOutEarlier,
      dispatch(LoginActions.postGetTokenByUsernameAndPasswordSuccess, 'copyWithMarket'),
      // A temporary customer has no account yet.
      stepIf(
        ({ body }) => body.tempCustomer !== true,
        dispatch(MyAccountActions.myAccountInit, () => ({})),
      ),
      stepIf(
        () => BuConfigFlags.isEnableHKExpressLayout(),
        dispatch(CartActions.setIsExpressMode, () => false),
      ),
      callback('onLoginSuccess', 'body'),
    ],
    failure: [
      dispatch(LoginActions.postGetTokenByUsernameAndPasswordFailure, 'wrappedError'),
      ({ request, errorResponse }) => request.onLoginError?.(...loginError(errorResponse)),
    ],
    isRead: true,
  },
  postSocialMedia: {
    mode: 'latest',
    steps: signInSocially,
    answersAs: ApiEndpoints.postSocialMediaAPI,
    success: [
      requireStillSignedIn,
      stepIf((run) => !isLinking(run) && hasTokens(run.body), signOutEarlier),
      // Apple's answer that the address has an account already is for the screen alone.
      stepIf(
        (run) => !isApple(run) || hasTokens(run.body) || run.body.existEmail !== true,
        dispatch(LoginActions.postSocialMediaSuccess, 'copyWithMarket'),
      ),
      ({ request, response }) => {
        if (response) request.postSocialMediaOnSuccess?.({ loginType: request.loginType, response });
      },
    ],
    failure: [
      dispatch(LoginActions.postSocialMediaFailure, 'wrappedError'),
      callback('posSocialMediaOnFailure', 'networkError'),
    ],
    afterLoss: { sendAgain: 'The identity signs in to the account that it has opened.' },
  },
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
    isRead: true,
  },
  // Only on request: the regular refresh is `TokenRefresh`.
  postRefreshToken: {
    mode: 'latest',
    steps: refreshTokens,
    answersAs: ApiEndpoints.oauthTokenAPI,
    success: [
      requireStillSignedIn,
      () => CrashReporting.captureWarning('refresh_token'),
      dispatch(LoginActions.postRefreshTokenSuccess, 'copyWithMarket'),
      callback('postRefreshTokenSuccess', 'body'),
    ],
    failure: [
      dispatch(LoginActions.postRefreshTokenFailure, ({ market, networkError }) => ({
        baseSiteId: market,
        error: networkError,
      })),
      callback('postRefreshTokenFailure', 'rawError'),
      stepIf(
        ({ isOfFormerMember }) => !isOfFormerMember,
        dispatch(LoginActions.clearUserTokenAndProfile, ({ market }) => ({ baseSiteId: market })),
      ),
    ],
    isRead: true,
  },
  // The app's own token, which signs nobody in. It is not stored.
  postGetToken: {
    mode: 'latest',
    record: ApiEndpoints.oauthTokenAPI,
    data: ({ request: { client_secret, grant_type }, market }) => ({
      ...oauthClient(),
      client_secret,
      grant_type,
      base_site: market,
    }),
    success: [dispatch(LoginActions.postGetTokenSuccess, 'copyWithMarket')],
    failure: [dispatch(LoginActions.postGetTokenFailure, 'wrappedError')],
    isRead: true,
  },
});

function* signInSocially(run: SocialSignIn): Steps<Reply> {
  const record = isLinking(run) ? ApiEndpoints.postLinkSocialMediaAPI : ApiEndpoints.postSocialMediaAPI;
  const reply = yield* send(run, { record, data: () => run.request.data });
  const data = yield call(protectTokens, { ...reply.data });
  if (!hasTokens(data)) return { ...reply, data };
  // Apple's tokens sign in, also those of an account that was just created; the slice checks this flag.
  const flag = isApple(run) && { existCustomer: true };
  // Whoever links an identity is signed in already, and stays so in the same way.
  const present = isLinking(run) ? run.state.user.user[run.market] : undefined;
  const signIn = { signedInAt: present ? signInTime(present) : Date.now(), rememberMe: present?.rememberMe };
  return { ...reply, data: { ...data, ...flag, ...signIn } };
}

/** Exchanges the token of the previous generation of the app for a sign-in. That app supported its own market only. */
function* exchangePreviousToken(run: Run<FieldsOf<typeof LoginActions.getAuthTokenByApp2Token>>): Steps<Reply> {
  const baseSiteId = RegionService.getRegion() || run.market;
  const { xToken } = run.request.data;
  const reply = yield* requestTokens(run, {
    record: ApiEndpoints.oauthTokenAPI,
    data: plainFormText({ ...oauthClient(), grant_type: 'custom', xToken, base_site: baseSiteId }),
  });
  yield put(LoginActions.postGetTokenByUsernameAndPasswordSuccess({ ...reply.data, baseSiteId }));
  return reply;
}

function* refreshTokens(run: Run<FieldsOf<typeof LoginActions.postRefreshToken>>): Steps<Reply> {
  const { client_secret, grant_type } = run.payload;
  const refresh_token: string | undefined = yield call(TokenCrypto.decryptionRefreshToken);
  return yield* requestTokens(run, {
    record: ApiEndpoints.oauthTokenAPI,
    data: formText({ ...oauthClient(), client_secret, grant_type, base_site: run.market, refresh_token }),
  });
}
