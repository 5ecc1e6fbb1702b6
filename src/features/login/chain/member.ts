import { dropTokens } from '@/navigation/sign-in';
import type { TokenRecord, userWsDTO } from '@/records/member';
import type { LoadedSession } from '@/records/sign-in';
import { encodeCredentials } from '@/session/oauth';
import { ask } from '@/store/ask';
import { LoginActions } from '@/store/login/actions';

/** Rejects with `{err, params}`. */
export const requestToken = (username: string, password: string): Promise<TokenRecord> =>
  ask((done, failed) =>
    LoginActions.postGetTokenByUsernameAndPassword(encodeCredentials(username, password), done, (err, params) =>
      failed({ err, params }),
    ),
  );

/** A step after the tokens. When it fails the shopper is a guest again, not a member without a profile. */
export async function orStayGuest<Result>(step: Promise<Result>): Promise<Result> {
  try {
    return await step;
  } catch (failure) {
    dropTokens();
    throw failure;
  }
}

export const loadMember = (skipGetUsersUserId = false): Promise<LoadedSession> =>
  orStayGuest(ask((done, failed) => LoginActions.getUserAllInfo({ skipGetUsersUserId }, done, failed)));

export const loadTemporaryCustomer = (): Promise<userWsDTO> =>
  orStayGuest(ask((done, failed) => LoginActions.getTempCustomerProfile(done, failed)));

/** Whether the shop requires the member's mobile number first. A failed check stops nobody. */
export async function mustUpdateMobile(): Promise<boolean> {
  const reply = await ask((done, failed) => LoginActions.getIsShowUpdateMobile({}, done, failed)).catch(() => null);
  return reply?.data?.showUpdateMobile === true;
}
