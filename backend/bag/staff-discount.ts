import type { Call } from '../call';
import type { Text } from '../shop/languages';
import { cardMode } from '../shop/payment-modes';
import type { Cart } from '../state/carts';
import { findSavedCard, paymentAccountOf } from './payment';

/** The CRM's segment of the chain's staff. */
export const staffSegment = '8801';
export const staffPromotion = '90001';
export const staffDiscountText: Text = [
  '20% off for staff, up to HK$3,000 a year',
  '員工八折優惠，每年上限 HK$3,000',
  'พนักงานลด 20% สูงสุด HK$3,000 ต่อปี',
  'Diskon karyawan 20%, maksimal HK$3,000 per tahun',
  'Nhân viên giảm 20%, tối đa HK$3,000 mỗi năm',
];
/** The first digits of the partner bank's cards, which earn it. */
export const staffCardBin = '424242';
const allowance = 3000;

export const isStaff = ({ market, member }: Call): boolean => market.id === 'tvyhk' && member?.isStaff === true;

/** What is left of a staff member's discount for this year. */
export const staffAllowance = (call: Call): number =>
  isStaff(call) ? Math.max(0, allowance - paymentAccountOf(call).usedStaffDiscount) : 0;

/** The same for a cart: nothing unless it is paid with the linked card, or with a new one that the gateway checks. */
export function allowanceFor(call: Call, cart: Cart): number {
  const card = findSavedCard(call, cart.savedCard);
  const isEarned = cart.paymentMode === cardMode && cart.usesEnrolledCard && (!card || card.isEnrolled);
  return isEarned && cart.usage !== 'REDEMPTION' ? staffAllowance(call) : 0;
}
