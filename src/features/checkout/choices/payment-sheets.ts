import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { marketFacts } from '@/config/market-facts';
import type { PaymentChoice } from '@/features/payment';
import { isOfProgramme } from '@/rules/bag/bank-promotions';
import { MemberSession } from '@/session/member-session';
import { BankDayActions } from '@/store/bank-day/actions';
import { currentCart } from '@/store/current-cart';
import { dispatch, storeState } from '@/store/current-store';
import { loadCart } from '../page/load-cart';
import type { CheckoutSession } from '../page/session';
import { applyPayment } from './apply-payment';
import { loadLists, preparePayment, refreshPaymentList } from './payment-lists';

export async function openPaymentSheet(session: CheckoutSession): Promise<void> {
  if (session.paymentListsFor === undefined) await session.inTurn(() => preparePayment(session));
  if (!session.isOpen) return;
  if (session.paymentListsFor === undefined) return Dialogs.showApiError();
  FaEventLog.sendCheckoutPaymentEventLog(storeState().cart.isExpressMode);
  session.set({ openSheet: 'payment' });
}

export async function choosePayment(session: CheckoutSession, choice: PaymentChoice): Promise<void> {
  session.set({ openSheet: undefined });
  if (choice.enrolledCard !== undefined) dispatch(BankDayActions.setHSBCVOPToggle(choice.enrolledCard));
  if (!choice.selectedPaymentMode?.code) return;
  await session.inTurn(async () => {
    if (!(await applyPayment(session, choice))) return;
    session.hasChosenPayment = true;
    // The programme's offer has excluded all other cards.
    if (choice.lostOffers?.length) await loadLists();
    FaEventLog.sendCheckoutAddPaymentInfoEventLog(currentCart());
  });
}

/** The sheet has changed the cart itself: its codes, its offers, and with a bank's offer the payment method. */
export async function closePromotionSheet(session: CheckoutSession, choice?: PaymentChoice): Promise<void> {
  session.set({ openSheet: undefined });
  if (choice?.selectedPaymentMode && MemberSession.isStaffDiscountUser()) {
    const needsCard = choice.enrolledCard && !choice.selectedSavedCard;
    session.set({ lastChoice: { ...choice, binCodeCheck: needsCard ? false : undefined } });
  }
  await session.inTurn(async () => {
    const hasArrived = await loadCart(session);
    if (hasArrived && marketFacts().hasCardProgramme) {
      // The card programme's offer requires its card, whatever was chosen before.
      session.hasChosenPayment &&= !currentCart().appliedBankDayPromotions?.some(isOfProgramme);
      await refreshPaymentList(session, { isAllowed: true, skipsDefault: true });
    }
    // The default card must not replace the one that earns the offer.
    session.hasChosenPayment ||= choice?.selectedPaymentMode !== undefined;
  });
}
