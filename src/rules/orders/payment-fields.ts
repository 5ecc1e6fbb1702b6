import { DateUtils } from '@/basics/date-utils';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { formatDate } from '@/config/language/format-date';
import { shownAmount } from '@/rules/bag/amounts';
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

// Paid at a bank

const bankField = (at: number, field: 'name' | 'logo' | 'codeLine1' | 'codeLine2') => (order: Order) =>
  order?.bankTransferInfo?.banks?.[at]?.[field] ?? '';

export const getOrderBillPaymentBank1Name = bankField(0, 'name');
export const getOrderBillPaymentBank1Logo = bankField(0, 'logo');
export const getOrderBillPaymentBank1CodeLine1 = bankField(0, 'codeLine1');
export const getOrderBillPaymentBank1CodeLine2 = bankField(0, 'codeLine2');
export const getOrderBillPaymentBank2Name = bankField(1, 'name');
export const getOrderBillPaymentBank2Logo = bankField(1, 'logo');
export const getOrderBillPaymentBank2CodeLine1 = bankField(1, 'codeLine1');
export const getOrderBillPaymentBank2CodeLine2 = bankField(1, 'codeLine2');

/** It waits for the shopper to pay at a bank. */
export const isBillDue = (order: Order): boolean =>
  Boolean(order?.bankTransferInfo && !order.paidDate && !order.cancelReason);
export const getOrderBillPaymentReference1 = (order: Order): string => order?.bankTransferInfo?.reference1 ?? '';
export const getOrderBillPaymentReference2 = (order: Order): string => order?.bankTransferInfo?.reference2 ?? '';
export const getOrderBillPaymentAmount = (order: Order): string =>
  shownAmount(order?.amountToPay ?? order?.total) ?? '';
export const getOrderBillPaymentPdfUrl = (order: Order): string => order?.bankTransferInfo?.pdfUrl ?? '';

/** "31.12.25" is "31 Dec 2025". */
export const getOrderBillPaymentDeadline = (order: Order): string =>
  formatDate(
    DateUtils.convertDateStringToDate(order?.bankTransferInfo?.paymentDeadline?.replaceAll('.', '-'), 'DD-MM-YY'),
  );
