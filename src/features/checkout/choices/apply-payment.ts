import type { PaymentChoice } from '@/features/payment';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { storeState } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';
import { showFailure } from '../order/show-failure';
import { currentCart } from '../page/facts';
import { loadCart } from '../page/load-cart';
import type { CheckoutSession } from '../page/session';
import { isSameAtBackend, paymentListsOf, paymentOnCart } from './payment-on-cart';

export const currentPayment = (session: CheckoutSession): PaymentChoice =>
  paymentOnCart(currentCart(), paymentListsOf(storeState()), session.state.lastChoice);

async function sendChoice(choice: PaymentChoice): Promise<void> {
  const cardId = choice.selectedSavedCard?.id;
  const cardOnCart = currentCart().paymentInfo?.id;
  if (cardId) {
    await ask((done, failed) => PaymentActions.setCreditCard({ paymentDetailsId: cardId }, done, failed));
  } else if (cardOnCart) {
    // A card that stays on the cart is shown after the reload.
    await ask((done, failed) =>
      PaymentActions.deleteSelectedCreditCard({ paymentDetailsId: cardOnCart }, done, failed),
    ).catch(() => {});
  }
  const mode = {
    paymentModeId: choice.selectedPaymentMode?.code ?? '',
    subPaymentGateway: choice.selectedSubPaymentGateway,
    useEnrolledCard: choice.enrolledCard === true,
  };
  await ask((done, failed) => PaymentActions.setPaymentModes(mode, done, failed));
}

/**
 * Applies a payment choice to the cart, and reloads the cart whatever the outcome. Resolves with whether the backend
 * accepted it.
 */
export async function applyPayment(session: CheckoutSession, wanted: PaymentChoice): Promise<boolean> {
  const isDiscountUsedUp = MemberSession.isStaffDiscountUser() && (session.staffBalance ?? 1) <= 0;
  const choice = isDiscountUsedUp ? { ...wanted, enrolledCard: false } : wanted;
  if (session.state.cartLoad === 'arrived' && isSameAtBackend(choice, currentPayment(session))) {
    session.set({ lastChoice: choice });
    return true;
  }
  try {
    await sendChoice(choice);
    session.set({ lastChoice: choice });
    return true;
  } catch (error) {
    showFailure(session, error);
    return false;
  } finally {
    await loadCart(session);
  }
}
