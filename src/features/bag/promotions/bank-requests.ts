import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { loadStaffDiscount } from '@/flows/staff-discount';
import type { BankDayPromotion, CartWsDTO } from '@/records/cart';
import { bankPromotionMapping, getPartnershipProgramName, PROGRAMME } from '@/rules/bag/bank-promotions';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { BankDayActions } from '@/store/bank-day/actions';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';
import { PaymentActions } from '@/store/payment/actions';
import { ProfileActions } from '@/store/profile/actions';

/** Only the offers on a cart name their programme. Those that can be chosen are known by their ids. */
const withProgramme = (offer: BankDayPromotion): BankDayPromotion =>
  marketFacts().hasCardProgramme && bankPromotionMapping(offer.uid).uid
    ? { ...offer, subClubProgramName: PROGRAMME }
    : offer;

export async function loadBankPromotions() {
  dispatch(FormActions.getConfigParam());
  dispatch(ProfileActions.getUserCustomerGroups());
  const answer = await ask((done, failed) => BankDayActions.getBankDayPromotion({}, done, failed));
  return (answer.bankDayPromotions ?? []).map(withProgramme);
}

/** Loads the programme's accounts and, for staff, their cards. Resolves with the remaining staff discount. */
export async function loadStaffBalance(cart: CartWsDTO): Promise<number | undefined> {
  if (!BuConfigFlags.isEnableVOP() || !['hk', 'sf'].includes(cart.deliveryZone?.code ?? '')) return undefined;
  await ask((done, failed) =>
    BankDayActions.getCRMAccountBalance({ crmAccountInfoType: 'BANKPROMO_QX_HSBVP' }, done, failed),
  );
  if (!MemberSession.isStaffDiscountUser()) return undefined;
  const balance = await loadStaffDiscount();
  const partnershipProgramName = MemberSession.isEnrolledHSBCBankPromotion() ? getPartnershipProgramName(cart) : '';
  dispatch(PaymentActions.getPaymentDetails({ partnershipProgramName }));
  return balance;
}

export const applyPromotion = (bankDayUid: string) =>
  ask((onSuccess, onFail) => BankDayActions.applyBankDayPromotion({ bankDayUid, onSuccess, onFail }));

export const removePromotion = (bankDayUid: string) =>
  ask((onSuccess, onFail) => BankDayActions.removeBankDayPromotion({ bankDayUid, onSuccess, onFail }));

/**
 * The mode that was just set, as a record of the cart. Setting it does not reload the cart, which still has the old
 * one.
 */
export async function paymentModeRecord(code: string): Promise<CartWsDTO['paymentMode']> {
  const cart = await ask<CartWsDTO>((getACartSuccess, getACartFailure) =>
    CartActions.getACart({ isFull: true, getACartSuccess, getACartFailure }),
  ).catch(() => undefined);
  return cart?.paymentMode ?? { code };
}
