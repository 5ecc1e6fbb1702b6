import { isNotFound } from '@/basics/outcome';
import { reloadProfile } from '@/flows/member-profile';
import type { MemberCardPurchase } from '@/records/order-payment';
import { ask } from '@/store/ask';
import { storeState } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';
import { askIfPaidOnce } from '../return/ask-if-paid';

/** Looks among the orders that this phone has placed. Those without a result page are for the card of a sign-up. */
async function findPaidOrder(): Promise<string | undefined> {
  for (const { orderNumber, page } of storeState().cart.recentOrders) {
    if (orderNumber && !page && (await askIfPaidOnce(orderNumber)) === 'paid') return orderNumber;
  }
  return undefined;
}

/** Some backends have no record for a member who has bought no card, and some do not name its order. */
async function askForCard(): Promise<MemberCardPurchase> {
  const request = ask<MemberCardPurchase | undefined>((onSuccess, onFailure) =>
    PaymentActions.getMemberCardPurchase({ onSuccess, onFailure }),
  );
  const card = await request.catch((error) => {
    if (isNotFound(error)) return undefined;
    throw error;
  });
  return { ...card, orderCode: card?.orderCode ?? (await findPaidOrder()) };
}

/**
 * The order that has paid for the member's card, on this phone or another. Rejects when the backend does not answer.
 */
export const findPaidCardOrder = async (): Promise<string | undefined> => (await askForCard()).orderCode;

/** Assigns the card of a paid order to the member. It can be repeated: nothing is charged. */
export const transferCard = (orderCode: string) =>
  ask((done, failed) => PaymentActions.postMemberTransfer({ orderCode }, done, failed));

/**
 * Whether the member has a card. One that is paid for but was never issued is requested first. Rejects when that fails,
 * or when the backend does not answer: then no card may be sold.
 */
export async function claimCard(): Promise<boolean> {
  const { isPurchasable, orderCode } = await askForCard();
  if (orderCode) await transferCard(orderCode);
  else if (isPurchasable === false) await reloadProfile();
  else return false;
  return true;
}
