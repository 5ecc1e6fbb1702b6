import { firstReason } from '@/basics/outcome';
import { failureOf } from '@/flows/show-failure';
import { ask } from '@/store/ask';
import { currentCart } from '@/store/current-cart';
import { MemberPointsActions } from '@/store/member-points/actions';
import { refreshCart } from '../page/refresh-cart';
import type { CheckoutSession } from '../page/session';

const TOO_FEW_POINTS = 'E170003';

const pointsTakenOff = failureOf('checkout_main_alert_pointsGone', { code: 'pointsTakenOff' });

/**
 * Points that were spent elsewhere come off the cart once they are refused, or no press would ever order. Returns the
 * failure to show, by then beside the new total.
 */
export async function takeOffSpentPoints(session: CheckoutSession, failure: unknown): Promise<unknown> {
  if (firstReason(failure)?.msgCode !== TOO_FEW_POINTS || !currentCart().payWithPointsMoneyValue?.value) return failure;
  const { deleteUsersUserIdCartsCartIdPaywithpoints: takeBack } = MemberPointsActions;
  try {
    await session.whileBusy(() => ask((onSuccess, onFailure) => takeBack({ onSuccess, onFailure })));
  } catch {
    return failure;
  }
  await refreshCart(session);
  return pointsTakenOff;
}
