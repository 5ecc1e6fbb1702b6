import { Interruptions } from '@/navigation/interruptions';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberSession } from '@/session/member-session';
import { dispatch } from '@/store/current-store';
import { OrderReviewActions } from '@/store/order-review/actions';

/**
 * Shows the medal that the member has not seen yet, if there is one. A member who has left the calling screen by then
 * is not interrupted: the medal stays unreported, and is shown another time.
 */
export function offerReviewAchievement(screen: { isFocused(): boolean }): void {
  if (!MemberSession.isLogin()) return;
  dispatch(
    OrderReviewActions.getCustomerAchievement({}, (answer) => {
      const { value, achievementType } = answer ?? {};
      if (!Number(value) || !screen.isFocused() || !Interruptions.areWelcome()) return;
      NavigationService.navigate('ReviewAchievement', { value, achievementType });
    }),
  );
}
