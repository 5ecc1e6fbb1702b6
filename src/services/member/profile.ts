import { call, put } from 'redux-saga/effects';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ApiEndpoints } from '@/network/api-endpoints';
import { MemberSession } from '@/session/member-session';
import { TokenCrypto } from '@/session/token-crypto';
import { StorageKey } from '@/store/local-storage';
import { LoginActions } from '@/store/login/actions';
import { ProfileActions } from '@/store/profile/actions';
import { defineCalls, send } from '../engine/define-calls';
import { callback, dispatch, type Step, type Steps } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';

export const ProfileImageSaga = defineCalls(ProfileActions, {
  getUsersUserId: {
    mode: 'latest',
    *steps(run): Steps {
      const { userId, fields } = run.request;
      const reply = yield* send(run, { record: ApiEndpoints.getUsersUserIdAPI, path: { userId }, data: { fields } });
      return { ...reply, data: yield* protectEmail(reply.data) };
    },
    success: [
      requireStillSignedIn,
      dispatch(LoginActions.setUserProfile, 'copyWithMarket'),
      function* ({ request, body, copyWithMarket }): Steps {
        // A lost card signs its member out; until then the pages keep what they show.
        if (body.loyaltyInformation?.cardStatus === 'LOST_STOLEN') return;
        yield put(ProfileActions.getUsersUserIdSuccess(copyWithMarket));
        request.onSuccess?.(body);
      },
      ({ body }) => MemberSession.checkUserProfile('saga getUsersUserId', body),
    ],
    failure: [callback('onFail', 'networkError'), dispatch(ProfileActions.getUsersUserIdFailure, 'wrappedError')],
  },
  getProfileImage: {
    mode: 'latest',
    before: [repairProfile('saga getProfileImage')],
    record: ApiEndpoints.profileImageListAPI,
    success: [
      requireStillSignedIn,
      callback('onSuccess', 'body'),
      dispatch(ProfileActions.getProfileImageSuccess, 'copy'),
    ],
    failure: [callback('onFail', 'rawError'), dispatch(ProfileActions.getProfileImageFailure, 'wrappedError')],
  },
});

/** Loads the profile of the member who is signed in. A failure ends in the profile's own failure action. */
export function* loadProfile(): Steps {
  yield* ProfileImageSaga.getUsersUserId({ userId: 'current', fields: 'ASIA_DEFAULT' });
}

/** The e-mail address never reaches the store in the clear. */
export function* protectEmail<Profile extends { defaultAddress: { email?: string } }>(
  profile: Profile,
): Steps<Profile> {
  const { email } = profile.defaultAddress;
  if (!email) return profile;
  const { encryptedData, iv } = yield call(TokenCrypto.encryption, StorageKey.AES_PROFILE_EMAIL, email);
  if (encryptedData === email) throw new Error('The e-mail address cannot be stored');
  return { ...profile, defaultAddress: { ...profile.defaultAddress, email: encryptedData, iv } };
}

/**
 * A step for calls that the middleware refuses without a whole identity: loads a faulty profile again before them.
 * `label` names the call in the report of what is wrong.
 */
export function repairProfile(label: string, isWanted = () => BuConfigFlags.isFaultCheckProfile()): Step {
  return function* (): Steps {
    if (MemberSession.checkUserProfile(label, MemberSession.getUserProfile()) || !isWanted()) return;
    // A guest has none, and asking for it would count as a lost sign-in.
    if (!MemberSession.isLogin()) return;
    yield* loadProfile();
  };
}
