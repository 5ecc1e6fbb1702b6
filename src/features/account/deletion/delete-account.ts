import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { deleteLooksOf } from '@/features/try-on';
import { NavigationService } from '@/navigation/navigation-service';
import { BiometricLink } from '@/session/biometric-link';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { currentStore, dispatch, storeState } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { ProfileActions } from '@/store/profile/actions';
import type { DeletionReason } from '../routes';

export const isFreeTextAnswer = (answer: DeletionReason['selectedAnswer']): boolean => answer?.type === 'FREE_TEXT';

/** Reasons that have arrived. A further try must not send them again: the account may no longer exist. */
const posted = new WeakSet<DeletionReason>();

async function postReason(given: DeletionReason): Promise<void> {
  if (posted.has(given)) return;
  const { selectedAnswer, otherText = '' } = given;
  const reason = {
    questionId: currentStore.state()?.profile.deleteAccountQuestion?.questionId,
    answerId: selectedAnswer?.answerId,
    freeTextContent: isFreeTextAnswer(selectedAnswer) ? otherText : null,
  };
  await ask((onSuccess, onFail) => ProfileActions.postAccountDelete({ ...reason, onSuccess, onFail }));
  posted.add(given);
}

/** Deletes the account and signs its member out. It rejects while the account exists, or nobody knows. */
export async function deleteAccount(reason: DeletionReason): Promise<void> {
  const baseSiteId = currentStore.region();
  const isOthersLink = BiometricLink.isOthers(storeState());
  const memberId = MemberSession.isLogin() ? MemberSession.getMemberId() : '';
  const member = MemberSession.getUserProfile();
  if (BuConfigFlags.isAccountDeletionQuestion()) await postReason(reason);
  await ask((done, failed) => ProfileActions.deleteUsersUserId(done, failed));
  // At once: a request with the invalid token would be reported as a lost sign-in, and the logout, which needs no
  // token, may fail.
  dispatch(LoginActions.clearUserTokenAndProfile({ baseSiteId }));
  // A sign-out keeps the phone's link to the account, which no longer exists.
  if (!isOthersLink) BiometricLink.keep('', baseSiteId);
  await ask((done, failed) => LoginActions.deleteLogout({ baseSiteId, fields: 'DEFAULT' }, done, failed)).catch(
    () => undefined,
  );
  // Photos of their face, which the app could no longer show to anybody.
  await deleteLooksOf(member).catch(() => undefined);
  InsiderTracker.cleanUserInsiderData(memberId);
}

/** Restarts the home for a guest. */
export function restartAsGuest(): void {
  const baseSiteId = currentStore.region();
  InsiderTracker.setMemberProfileCustomAttribute();
  dispatch(LoginActions.setAfterLoginToPage());
  dispatch(LoginActions.clearUserTokenAndProfile({ baseSiteId }));
  dispatch(LoginActions.clearUserAllInfo({ baseSiteId }));
  NavigationService.reset({ index: 0, routes: [{ name: 'Main' }] });
}
