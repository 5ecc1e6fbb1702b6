import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { firstReason } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { changeWish } from '@/flows/member-lists';
import { askToSignIn } from '@/navigation/sign-in';
import { MemberSession } from '@/session/member-session';
import { reportMemberEvent } from '../analytics';

async function setWish(code: string, isWished: boolean): Promise<void> {
  const answer = changeWish(code, isWished);
  if (!answer) return;
  reportMemberEvent('EMOJI');
  try {
    await answer;
    Toast.show(I18n.translate(isWished ? 'generic_added_to_wishlist' : 'generic_removed_from_wishlist'));
  } catch (error) {
    Dialogs.showLocal(isWished && firstReason(error) ? 'pdp_wishlist_max_item' : 'general_default_error_message');
  }
}

export function pressHeart(code: string, isHeart: boolean): void {
  if (MemberSession.isLogin()) setWish(code, !isHeart);
  // After the sign-in it is only ever added: the member may have wished for it before.
  else askToSignIn(() => setWish(code, true));
}
