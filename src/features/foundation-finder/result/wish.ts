import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { firstError } from '@/features/product-lists';
import { askToSignIn } from '@/navigation/sign-in';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { WishlistActions } from '@/store/wishlist/actions';
import { reportDeed } from '../analytics';

/** Shades whose heart waits for its answer. */
const waiting = new Set<string>();

async function changeWish(code: string, isWished: boolean): Promise<void> {
  if (waiting.has(code)) return;
  waiting.add(code);
  reportDeed('EMOJI');
  const { addProductToDefaultWishlist, deleteProduct } = WishlistActions;
  try {
    await ask((done, failed) =>
      isWished ? addProductToDefaultWishlist(code, done, failed, 'checkIsNotMuti') : deleteProduct(code, done, failed),
    );
    Toast.show(I18n.translate(isWished ? 'generic_added_to_wishlist' : 'generic_removed_from_wishlist'));
  } catch (error) {
    Dialogs.showLocal(isWished && firstError(error) ? 'pdp_wishlist_max_item' : 'general_default_error_message');
  }
  waiting.delete(code);
}

export function pressHeart(code: string, isHeart: boolean): void {
  if (MemberSession.isLogin()) changeWish(code, !isHeart);
  // After the sign-in it only ever adds: the member may have wished for it before.
  else askToSignIn(() => changeWish(code, true));
}
