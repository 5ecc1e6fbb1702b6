import { ask } from '@/store/ask';
import { PaymentActions } from '@/store/payment/actions';
import { ProfileActions } from '@/store/profile/actions';

const askForCard = () => ask((onSuccess, onFailure) => PaymentActions.getMemberCardPurchase({ onSuccess, onFailure }));

/** The order that has paid for the member's card, on this phone or another. Rejects when the backend does not tell. */
export const findPaidCardOrder = async (): Promise<string | undefined> => (await askForCard()).orderCode;

/** Makes the card of a paid order the member's. It may be asked for again: nothing is charged. */
export const transferCard = (orderCode: string) =>
  ask((done, failed) => PaymentActions.postMemberTransfer({ orderCode }, done, failed));

/**
 * Whether the member has a card. One that is paid for and was never handed over is fetched first. Rejects when that
 * fails, or when the backend does not tell: then no card may be sold.
 */
export async function claimCard(): Promise<boolean> {
  const { isPurchasable, orderCode } = await askForCard();
  if (isPurchasable) return false;
  if (orderCode) await transferCard(orderCode);
  else await ask((done, failed) => ProfileActions.getUsersUserId('current', 'ASIA_DEFAULT', done, failed));
  return true;
}
