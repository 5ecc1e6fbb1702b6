import { MemberSession } from '@/session/member-session';
import { dispatch, storeState } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';
import type { ResultRoute } from '../dispatch/types';
import { isOrderPaid } from './ask-backend';
import { openPaid } from './open-result';

/** The shopper is back in the shop, and the bank may still agree. Orders that don't come from the bag leave it alone. */
export function leaveOrder(orderNumber: string, { thankYouPageNavigate = 'CheckoutThankyou' }: ResultRoute): void {
  if (thankYouPageNavigate !== 'CheckoutThankyou' || MemberSession.getIsPurchaseRegister()) return;
  dispatch(PaymentActions.setLeftOrder(orderNumber));
}

/**
 * Opens the result of an order that was paid after the shopper had left its payment, and answers whether it was: the bag
 * is empty then, and cannot be ordered again.
 */
export async function showLeftOrder(): Promise<boolean> {
  const { leftOrder } = storeState().payment;
  if (!leftOrder || !(await isOrderPaid(leftOrder))) return false;
  // The bag and the checkout may ask at the same time.
  if (storeState().payment.leftOrder === leftOrder) openPaid(leftOrder);
  return true;
}
