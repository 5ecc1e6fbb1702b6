import { AlertEvents } from '@/alerts/alert-events';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { messageOf } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { askToSignIn } from '@/navigation/sign-in';
import type { GrabCouponVoucher } from '@/records/coupon';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { underOverlay } from '@/store/under-overlay';

/** The places where a coupon can be grabbed, by their names in analytics. */
export type CouponSource = `LandingPage_${'All' | 'Latest' | 'JustForYou'}` | 'CouponPLP' | 'CouponDetailsPage';

export async function fetchGrabCoupons(query: { sortBy?: string; filterBy?: string }): Promise<GrabCouponVoucher[]> {
  const answer = await ask((done, failed) => ECouponVoucherActions.getGrabCoupons(query, done, failed));
  return answer.vouchers ?? [];
}

function offerSignIn(): void {
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    navigation: NavigationService,
    message: I18n.translate('grabCoupon_label_loginAlertMessage'),
    leftBtnTxt: I18n.translate('general_dismiss'),
    rightBtnTxt: I18n.translate('login'),
    // Not resumed after the sign-in: the member may have the coupon already, which the page then shows.
    onRightBtnPress: () => askToSignIn(null),
  });
}

let isUnderWay = false;

/**
 * Adds a coupon to the member's own, and returns whether it did. A guest is offered the sign-in. A refusal is shown,
 * and `afterRefusal` runs when the member has read it.
 */
export async function grabCoupon(
  { voucherCode, code }: GrabCouponVoucher,
  eventLabel?: CouponSource,
  afterRefusal?: () => void,
): Promise<boolean> {
  if (!MemberSession.isLogin()) {
    offerSignIn();
    return false;
  }
  if (isUnderWay) return false;
  isUnderWay = true;
  try {
    const payload = { couponId: voucherCode ?? code };
    await underOverlay(() => ask((done, failed) => ECouponVoucherActions.postGrabCoupons(payload, done, failed)));
    if (eventLabel) FaEventLog.sendFAEventLog('grab_coupon', { eventLabel, coupon: code });
    return true;
  } catch (error) {
    Dialogs.showApiError(messageOf(error), { onOneBtnPress: afterRefusal });
    return false;
  } finally {
    isUnderWay = false;
  }
}
