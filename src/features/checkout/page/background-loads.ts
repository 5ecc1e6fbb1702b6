import { currentCart } from '@/store/current-cart';
// Data that the rows need besides the cart. The page works without any of it.

import { FaEventLog } from '@/analytics/fa-event-log';
import { marketFacts } from '@/config/market-facts';
import { loadStaffDiscount } from '@/flows/staff-discount';
import type { FormDefinition } from '@/records/form';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import { getAmountToPay } from '@/rules/bag/totals';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { EWalletActions } from '@/store/e-wallet/actions';
import { FormActions } from '@/store/form/actions';
import { InvoiceOptionActions } from '@/store/invoice-option/actions';
import { MemberPointsActions } from '@/store/member-points/actions';
import { showCheckoutFailure } from '../order/show-checkout-failure';
import { offersWalletCards, voucherFilter } from './facts';
import type { CheckoutSession } from './session';

export const CONTACT_FORM_ID = 'createClickAndCollectInfo';

/** Once, when the page opens. */
export function openCheckout(session: CheckoutSession): void {
  const cart = currentCart();
  FaEventLog.sendCheckoutOnePageEventLog();
  if (marketFacts().hasInvoiceChoice && cart.code && !cart.invoiceOption) {
    // Queued before the cart's first load, which then includes the choice.
    session.inTurn(() =>
      ask((onSuccess, onFail) =>
        InvoiceOptionActions.createInvoiceOptions({ carrierType: 'MEMBER', onSuccess, onFail }),
      ).catch((error) => showCheckoutFailure(session, error)),
    );
  }
  if (cart.eprescriptionCode) {
    FaEventLog.sendFAEventLog('vaz2uz_checkout_page', {
      eventCategory: 'Checkout',
      eventAction: 'checkout_page',
      order_number: cart.eprescriptionCode,
      order_total: getAmountToPay(cart),
    });
  }
}

/** Loads the balance once. After a failure the next refresh tries again. */
export function loadPoints(session: CheckoutSession): void {
  if (session.hasPoints) return;
  dispatch(MemberPointsActions.getUsersUserIdMemberPointBalance({}, () => (session.hasPoints = true)));
}

export function loadWalletCards(session: CheckoutSession): void {
  if (!offersWalletCards() || (session.hasWalletCards && !session.host.isSelectEgift())) return;
  dispatch(EWalletActions.getEWalletCardList(() => (session.hasWalletCards = true)));
}

/** An order spends them, and its refusal may mean that they were spent elsewhere. */
export function forgetBalances(session: CheckoutSession): void {
  session.hasPoints = false;
  session.hasWalletCards = false;
}

/** A failure leaves the balance unchanged. */
export async function loadStaffBalance(session: CheckoutSession): Promise<void> {
  if (!MemberSession.isStaffDiscountUser()) return;
  session.staffBalance = (await loadStaffDiscount().catch(() => undefined)) ?? session.staffBalance;
}

export function loadVouchers(): void {
  dispatch(ECouponVoucherActions.getUsersUserIdOvravouchers(undefined, undefined, voucherFilter()));
}

/** Also when the cart changes to a pickup later on. */
export function loadContactForm(session: CheckoutSession): void {
  if (session.state.CCFormInfoResponse || !['CC', 'cvs'].includes(getCurrentDeliveryMode(currentCart()))) return;
  const keep = ({ data }: { data?: FormDefinition }) => session.set({ CCFormInfoResponse: { data } });
  dispatch(FormActions.postFormFieldByFormId(CONTACT_FORM_ID, keep));
}
