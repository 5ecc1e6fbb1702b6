import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { ShareHelper } from '@/flows/share-helper';
import { NavigationService } from '@/navigation/navigation-service';
import { askToSignIn } from '@/navigation/sign-in';
import type { ProductWsDTO } from '@/records/product';
import type { ProductReview } from '@/records/review';
import { MemberSession } from '@/session/member-session';
import { currentStore, dispatch } from '@/store/current-store';
import { OrderReviewActions } from '@/store/order-review/actions';
import { likeRequest, rememberLike } from '../likes';

/** With this name the sign-in returns to the list on which it began. */
const signIn = (resume: (() => void) | null) => askToSignIn(resume, { screenName: 'PdpWriteReviewPage' });

export function writeReview(product: ProductWsDTO, onWritten: () => void): void {
  const open = () => NavigationService.push('PdpWriteReviewPage', { product, onWritten });
  if (MemberSession.isLogin()) open();
  else signIn(open);
}

/** The like is shown at once, and stays whatever the backend answers. */
export function toggleLike({ id = '' }: ProductReview): void {
  if (!MemberSession.isLogin()) {
    signIn(null);
    return;
  }
  const isLiked = !currentStore.state()?.user.userLikeReviewList?.[id];
  rememberLike(id, isLiked);
  dispatch(OrderReviewActions.postUserLikeUpdate(likeRequest(id, isLiked)));
}

/** The link opens the product, and over it its reviews. */
export function shareReviews({ code = '' }: ProductWsDTO): void {
  if (!MemberSession.isLogin()) {
    signIn(null);
    return;
  }
  const link = BuConfigFlags.getMShareDomain(BuConfigFlags.mSharePDP, `${code}?shareReviewComment=true`);
  ShareHelper.openShare(`${I18n.translate('product_review_share_title')}\n${link}`);
}
