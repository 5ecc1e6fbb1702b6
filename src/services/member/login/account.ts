import { call } from 'redux-saga/effects';
import { ApiEndpoints } from '@/network/api-endpoints';
import { protectTokens } from '@/session/oauth';
import { LoginActions } from '@/store/login/actions';
import { defineCalls } from '../../engine/define-calls';
import { callback, dispatch, putOutcome, type Steps } from '../../engine/steps';

/** Creating an account, and changing its credentials. */
export const accountCalls = defineCalls(LoginActions, {
  postUsers: {
    mode: 'latest',
    record: ApiEndpoints.postUsersAPI,
    data: ({ request }) => ({ fields: request.fields, user: request.member }),
    success: [dispatch(LoginActions.postUsersSuccess, 'copy')],
    failure: [dispatch(LoginActions.postUsersFailure, 'wrappedError')],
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
  },
  postResetpassword: {
    mode: 'latest',
    record: ApiEndpoints.resetpasswordAPI,
    data: ({ request: { resetPasswordWsDTO } }) => ({ resetPasswordWsDTO }),
    success: [dispatch(LoginActions.postResetpasswordSuccess, 'copy')],
    failure: [dispatch(LoginActions.postResetpasswordFailure, 'wrappedError')],
  },
  putLogin: {
    mode: 'latest',
    record: ApiEndpoints.loginAPI,
    path: ({ request: { userId } }) => ({ userId }),
    data: ({ request: { newLogin, password } }) => ({ newLogin, password }),
    success: [dispatch(LoginActions.putLoginSuccess, 'copy')],
    failure: [dispatch(LoginActions.putLoginFailure, 'wrappedError')],
  },
  putPassword: {
    mode: 'latest',
    record: ApiEndpoints.passwordAPI,
    path: ({ request: { userId } }) => ({ userId }),
    data: ({ request }) => ({ old: request.old, new: request.new }),
    success: [dispatch(LoginActions.putPasswordSuccess, 'copy')],
    failure: [dispatch(LoginActions.putPasswordFailure, 'wrappedError')],
  },
  delinkSocialMedia: {
    mode: 'latest',
    record: ApiEndpoints.delinkSocialMediaAPI,
    path: ({ request: { loginType } }) => ({ loginType }),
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
