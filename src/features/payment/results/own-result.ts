import { isRefusal } from '@/basics/outcome';
import { underOverlay } from '@/flows/under-overlay';
import type { OwnResult } from '../dispatch/pending-payment';
import { isOrderPaid, notifyBackend } from './ask-backend';
import { openNotPaid, openPaid, openResultPage } from './open-result';
import { readNotifiedAddress } from './result-address';
import { openFailedPurchase, openRegistered } from './result-rules';
import type { ProviderReturn } from './return-link';

type Result = ReturnType<typeof readNotifiedAddress>;

/** Undefined when the backend could not be reached. */
async function findResult(link: ProviderReturn, orderNumber: string): Promise<Result> {
  let unpaid: Result;
  try {
    const notified = readNotifiedAddress(await notifyBackend(link));
    if (notified) return notified;
  } catch (error) {
    if (isRefusal(error)) unpaid = { kind: 'failed', orderNumber };
  }
  return (await isOrderPaid(orderNumber)) ? { kind: 'paid', orderNumber } : unpaid;
}

/**
 * Handles a provider's return while a top-up, an e-gift or a member card is being paid. Their pages only show a result,
 * so the backend is asked here. If it cannot be reached, the page says so and offers to check again. A member card's
 * retry page checks by itself before anything is paid again. A link about another order is handled by the checkout's
 * result page.
 */
export async function showOwnResult(link: ProviderReturn, own: OwnResult): Promise<void> {
  const { orderNumber } = own;
  const result = await underOverlay(() => findResult(link, orderNumber));
  if (own.isPurchaseRegister) {
    if (result?.kind === 'paid') openRegistered(result.orderNumber, own);
    else openFailedPurchase(own);
  } else if (!result) openResultPage(link, own);
  else if ((result.orderNumber ?? orderNumber) !== orderNumber) openResultPage(link);
  else if (result.kind === 'paid') openPaid(orderNumber, own);
  else openNotPaid(orderNumber, own);
}
