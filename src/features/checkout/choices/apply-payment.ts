import type { PaymentChoice } from '@/features/payment';
import { setCartPayment } from '@/flows/set-cart-payment';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { BankDayActions } from '@/store/bank-day/actions';
import { currentCart } from '@/store/current-cart';
import { storeState } from '@/store/current-store';
import { showCheckoutFailure } from '../order/show-checkout-failure';
import { loadCart } from '../page/load-cart';
import type { CheckoutSession } from '../page/session';
import { isSameAtBackend, paymentListsOf, paymentOnCart } from './payment-on-cart';

export const currentPayment = (session: CheckoutSession): PaymentChoice =>
  paymentOnCart(currentCart(), paymentListsOf(storeState()), session.state.lastChoice);

/** One after another, whatever the results. An offer that stays on the cart is checked again with the order. */
async function removeOffers(uids: string[]): Promise<void> {
  for (const bankDayUid of uids) {
    await ask((onSuccess, onFail) => BankDayActions.removeBankDayPromotion({ bankDayUid, onSuccess, onFail })).catch(
      () => {},
    );
  }
}

/**
 * Applies a payment choice to the cart, and reloads the cart whatever the outcome. Resolves with whether the backend
 * accepted it.
 */
export async function applyPayment(
  session: CheckoutSession,
  { lostOffers = [], ...wanted }: PaymentChoice,
): Promise<boolean> {
  const isDiscountUsedUp = MemberSession.isStaffDiscountUser() && (session.staffBalance ?? 1) <= 0;
  const choice = isDiscountUsedUp ? { ...wanted, enrolledCard: false } : wanted;
  if (session.state.cartLoad === 'arrived' && isSameAtBackend(choice, currentPayment(session))) {
    session.set({ lastChoice: choice });
    return true;
  }
  try {
    await setCartPayment(currentCart(), {
      paymentModeId: choice.selectedPaymentMode?.code,
      cardId: choice.selectedSavedCard?.id,
      subPaymentGateway: choice.selectedSubPaymentGateway,
      useEnrolledCard: choice.enrolledCard === true,
    });
    await removeOffers(lostOffers);
    session.set({ lastChoice: choice });
    return true;
  } catch (error) {
    showCheckoutFailure(session, error);
    return false;
  } finally {
    await loadCart(session);
  }
}
