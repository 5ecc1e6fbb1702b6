import { call, put, select } from 'redux-saga/effects';
import { isRefusal } from '@/basics/outcome';
import { ApiEndpoints } from '@/network/api-endpoints';
import { forgetPreviousLogin } from '@/platform/previous-login';
import { MemberSession } from '@/session/member-session';
import { encodeCredentials, oauthClient, protectTokens } from '@/session/oauth';
import { LoginActions } from '@/store/login/actions';
import type { RootState } from '@/store/root-reducer';
import type { AfterLoss } from '../../engine/after-loss';
import { type CallRequest, send } from '../../engine/define-calls';
import { plainFormText } from '../../engine/form-text';
import type { Reply, Run } from '../../engine/run';
import type { Steps } from '../../engine/steps';
import { logoutCalls } from './logout';

export const hasTokens = (answer: Reply['data']): boolean => Boolean(answer?.access_token && answer.refresh_token);

/**
 * Requests a member's tokens. The answer is returned in the form that the store holds: encrypted, and with a timestamp.
 */
export function* requestTokens<Request>(run: Run<Request>, request: CallRequest<Request>): Steps<Reply> {
  const reply = yield* send(run, { ...request, check: ({ data }) => hasTokens(data) });
  const getTokenDate = Date.now();
  const data = { ...(yield call(protectTokens, reply.data)), getTokenDate };
  // Its tokens would not be stored.
  if (run.isOutdated) throw new Error('A newer sign-in has replaced this one');
  return { ...reply, data };
}

/**
 * A step before new tokens are stored. On a shared device another member may still be signed in, whose profile and bag
 * must not become the new one's. A temporary customer has the guest's bag, which stays. The next start must not bring
 * back whoever used the previous generation of the app.
 */
export function* signOutEarlier<Request>({ market }: Run<Request>): Steps {
  yield call(forgetPreviousLogin);
  const { user }: RootState = yield select();
  const earlier = user.user[market];
  if (!earlier || earlier.tempCustomer) return;
  yield* logoutCalls.customerLogoutApi();
  yield put(LoginActions.clearUserTokenAndProfile({ baseSiteId: market }));
}

/** After the answer to a change of password is lost: a repetition is refused, because the old one no longer holds. */
export const afterLossOfPassword = <Request>(passwordOf: (run: Run<Request>) => string): AfterLoss<Request> => ({
  sendAgain: 'It sets the same password.',
  *isDone(_refusal, run) {
    const username: string | undefined = yield call(MemberSession.getUserEmail);
    return yield* isPasswordAccepted(run, username || MemberSession.getCardNumber(), passwordOf(run));
  },
});

/**
 * Whether this password opens the account: it tells what became of a request that sets one. The tokens are dropped. A
 * temporary customer has not completed their registration.
 */
export function* isPasswordAccepted(run: Run, name: string, secret: string): Steps<boolean> {
  if (!name) throw new Error('Nobody knows whose password it is');
  const { username, password } = encodeCredentials(name, secret);
  const form = { username, password, base_site: run.market, ...oauthClient(), grant_type: 'password' };
  try {
    const reply = yield* send(run, {
      record: ApiEndpoints.postGetTokenByUsernameAndPassword,
      data: plainFormText(form),
      check: ({ data }) => hasTokens(data),
    });
    return reply.data.tempCustomer !== true;
  } catch (failure) {
    if (isRefusal(failure)) return false;
    throw failure;
  }
}
