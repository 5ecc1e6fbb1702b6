import { Dialogs } from '@/alerts/dialogs';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberSession } from '@/session/member-session';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';

/** Opens the consultation, or explains why it is not available. The partner identifies the member by a hashed id. */
export async function askForDoctor(storeId: string, isWanted: () => boolean): Promise<void> {
  const club = await ask<{ hashedId?: string }>((done, failed) =>
    AppConfigActions.getSubClubInfo({ type: 'DOCTOUS' }, done, failed),
  ).catch(() => undefined);
  if (!club) return Dialogs.showLocal('vaz2uz_service_unavailable_msg');
  const { hashedId } = club;
  if (!hashedId) return Dialogs.showLocal('vaz2uz_service_noIdentity_msg');

  const sessionId = `${Math.floor(Date.now() / 1000)}${MemberSession.getMemberNumber()}`;
  const answer = await ask((done, failed) =>
    Vaz2uzActions.getDoctorAvailability({ storeId, hashedId, sessionId }, done, failed),
  ).catch(() => undefined);
  if (!isWanted()) return;
  if (!answer) return NavigationService.push('Vaz2UzUnavailable');
  const isNobodyFree = String(answer.StatusCode) === '1';
  if (isNobodyFree || !answer.RedirectURL) return Dialogs.showLocal('vaz2uz_service_unavailable_msg');
  NavigationService.push('Vaz2UzWebView', { url: answer.RedirectURL });
}
