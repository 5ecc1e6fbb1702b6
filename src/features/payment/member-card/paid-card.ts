import { ask } from '@/store/ask';
import { PaymentActions } from '@/store/payment/actions';
import { askIfPaid } from '../results/ask-backend';
import { cardOrders } from './card-orders';

/** The earlier order that has paid the card, if any. Rejects when the backend does not tell: silence is no "unpaid". */
export async function findPaidCardOrder(): Promise<string | undefined> {
  for (const orderNumber of await cardOrders.all()) {
    const isPaid = await askIfPaid(orderNumber);
    if (isPaid === undefined) throw new Error('It is not known whether the member card is paid');
    if (isPaid) return orderNumber;
  }
  return undefined;
}

/** Makes the card of a paid order the member's. It may be asked for again: nothing is charged. */
export async function transferCard(orderCode: string): Promise<void> {
  await ask((done, failed) => PaymentActions.postMemberTransfer({ orderCode }, done, failed));
  await cardOrders.forget();
}

/** Fetches a card that was paid in a sign-up which ended early. Never rejects: the next call tries again. */
export const claimPaidCard = (): Promise<void> =>
  findPaidCardOrder()
    .then((orderNumber) => (orderNumber ? transferCard(orderNumber) : cardOrders.forget()))
    .catch(() => undefined);
