import { call } from 'redux-saga/effects';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { userWsDTO } from '@/records/member';
import { protectTokens } from '@/session/oauth';
import { LoginActions } from '@/store/login/actions';
import { defineCalls, send } from '../../engine/define-calls';
import { removal } from '../../engine/removal';
import type { Run } from '../../engine/run';
import { callback, dispatch, putOutcome, type Steps } from '../../engine/steps';
import { afterLossOfPassword, isPasswordAccepted } from './tokens';

/** The link is used up by the first request, and names no account whose password could be tried. */
function isDoneByLink(): never {
  throw new Error('Nobody can look up whose password was set');
}

interface NewAccount {
  uid?: string;
  email?: string;
  password?: string;
}

/** A second account is refused; the new one opens with its password. */
const wasRegistered = (run: Run, account: NewAccount & { user?: NewAccount }) => {
  const { uid, email = uid, password } = account.user ?? account;
  return email && password ? isPasswordAccepted(run, email, password) : false;
};

function* isUnlinked(run: Run<{ loginType: string }>): Steps<boolean> {
  const { data } = yield* send(run, { record: ApiEndpoints.getUsersUserIdAPI, path: { userId: 'current' } });
  const logins: userWsDTO['socialMediaLogins'] = data?.socialMediaLogins;
  return !logins?.some(({ type }) => type?.toUpperCase() === run.request.loginType.toUpperCase());
}

/** Creating an account, and changing its credentials. */
export const accountCalls = defineCalls(LoginActions, {
  postUsers: {
    mode: 'latest',
    record: ApiEndpoints.postUsersAPI,
    data: ({ request }) => ({ fields: request.fields, user: request.member }),
    success: [dispatch(LoginActions.postUsersSuccess, 'copy')],
    failure: [dispatch(LoginActions.postUsersFailure, 'wrappedError')],
    afterLoss: { sendAgain: 'Nobody gets two accounts.', isDone: (_, run) => wasRegistered(run, run.request.member) },
  },
  postRegistration: {
    mode: 'latest',
    record: ({ request }) =>
      request.requestMethod === 'PATCH' ? ApiEndpoints.postRegistrationpatchAPI : ApiEndpoints.postRegistrationAPI,
    path: ({ request }) => ({ serverLink: request.serverLink.replace(/^\//, '') }),
    data: ({ request }) => request.data,
    success: [
      callback('postRegistrationOnSuccess', 'response'),
      function* (run): Steps {
        yield putOutcome(run, LoginActions.postRegistrationSuccess(yield call(protectTokens, run.copyWithMarket)));
      },
    ],
    failure: [
      callback('postRegistrationOnFailure', 'networkError'),
      dispatch(LoginActions.postRegistrationFailure, 'wrappedError'),
    ],
    afterLoss: { sendAgain: 'Nobody gets two accounts.', isDone: (_, run) => wasRegistered(run, run.request.data) },
  },
  postForgottenpasswordtokens: {
    mode: 'latest',
    record: ApiEndpoints.forgottenpasswordtokensAPI,
    path: ({ request }) => ({ method: request.submitLink }),
    data: ({ request: { data } }) => ({ data }),
    success: [dispatch(LoginActions.postForgottenpasswordtokensSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(LoginActions.postForgottenpasswordtokensFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
    afterLoss: { ignore: 'Another press mails another link.' },
  },
  postResetpassword: {
    mode: 'latest',
    record: ApiEndpoints.resetpasswordAPI,
    data: ({ request: { resetPasswordWsDTO } }) => ({ resetPasswordWsDTO }),
    success: [dispatch(LoginActions.postResetpasswordSuccess, 'copy')],
    failure: [dispatch(LoginActions.postResetpasswordFailure, 'wrappedError')],
    afterLoss: { sendAgain: 'It sets the same password.', isDone: isDoneByLink, text: 'password_unconfirmed' },
  },
  putLogin: {
    mode: 'latest',
    record: ApiEndpoints.loginAPI,
    path: ({ request: { userId } }) => ({ userId }),
    data: ({ request: { newLogin, password } }) => ({ newLogin, password }),
    success: [dispatch(LoginActions.putLoginSuccess, 'copy')],
    failure: [dispatch(LoginActions.putLoginFailure, 'wrappedError')],
    afterLoss: { sendAgain: 'It sets the same name.' },
  },
  putPassword: {
    mode: 'latest',
    record: ApiEndpoints.passwordAPI,
    path: ({ request: { userId } }) => ({ userId }),
    data: ({ request }) => ({ old: request.old, new: request.new }),
    success: [dispatch(LoginActions.putPasswordSuccess, 'copy')],
    failure: [dispatch(LoginActions.putPasswordFailure, 'wrappedError')],
    afterLoss: afterLossOfPassword(({ request }) => request.new),
  },
  delinkSocialMedia: {
    mode: 'latest',
    ...removal(
      {
        record: ApiEndpoints.delinkSocialMediaAPI,
        path: ({ request: { loginType } }: Run<{ loginType: string }>) => ({ loginType }),
      },
      isUnlinked,
    ),
    success: [
      dispatch(LoginActions.delinkSocialMediaSuccess, 'copyWithMarket'),
      callback('delinkSocialMediaOnSuccess', 'response'),
    ],
    failure: [
      callback('delinkSocialMediaOnFailure', 'networkError'),
      dispatch(LoginActions.delinkSocialMediaFailure, 'wrappedError'),
    ],
  },
});
