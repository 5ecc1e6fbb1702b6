import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { Order } from './delivery-kind';

export function getOrderPaymentMethod(order: Order): string | undefined {
  const { name, description } = order?.paymentMode ?? {};
  const hasGroupDiscount = BuConfigFlags.isEnableSCANDPWD() && order?.customerGroupDiscountType;
  return hasGroupDiscount ? (name ?? description) : (description ?? '');
}
export const getOrderPaymentMethodGroup = (order: Order): string => order?.paymentMode?.paymentModeGroup ?? '';
export const getOrderPaymentCode = (order: Order): string => order?.paymentMode?.code ?? '';

/** Shown after the payment method, on a separate line. */
export function getOrderPaymentCreditCardLast4Digits(order: Order): string {
  const digits = order?.paymentInfo?.cardNumber?.slice(-4) ?? order?.maskedCreditCardNumber;
  return digits ? `\n(xxxx-xxxx-xxxx-${digits})` : '';
}

const unpaidStatuses = ['PENDING_KIOSK_PAYMENT', 'CANCELLED', 'SUSPENDED'];

/** The groups of the ways to pay after the order: at the door, and at a bank. */
export const laterGroups = ['CASH', 'BankTransfer'];

/** At the door, at a bank or in a convenience store: such an order is complete before it is paid. */
export const isPaidLater = (order: Order): boolean =>
  Boolean(order?.bankTransferInfo || order?.cvsPaymentInfo) || laterGroups.includes(getOrderPaymentMethodGroup(order));

/**
 * The shopper has left its payment, or the bank has refused it: what was ordered is still in the bag. Orders that are
 * paid later have left it.
 */
export function isNeverPaid(order: Order): boolean {
  if (!order || order.paidDate || !unpaidStatuses.includes(order.status ?? '')) return false;
  return !isPaidLater(order) && Boolean(order.amountToPay?.value);
}

// Paid in a convenience store

export const getOrderFamilyMartPaymentCode = (order: Order): string => order?.cvsPaymentInfo?.familyMartCode ?? '';
export const getOrderHilifeOKPaymentCode = (order: Order): string => order?.cvsPaymentInfo?.hilifeOkCode ?? '';
