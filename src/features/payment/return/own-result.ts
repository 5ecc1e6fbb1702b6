import { isRefusal } from '@/basics/outcome';
import { underOverlay } from '@/store/under-overlay';
import type { OwnResult } from '../order/pending-payment';
import { openNotPaid, openPaid, openResultPage } from '../show-result/open-result';
import { openFailedPurchase, openRegistered } from '../show-result/show-result';
import { askIfPaid, askIfPaidOnce, notifyBackend } from './ask-if-paid';
import { readNotifiedAddress } from './result-address';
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
  const payment = await askIfPaidOnce(orderNumber);
  if (payment === 'paid') return { kind: 'paid', orderNumber };
  return payment === 'unpaid' ? unpaid : undefined;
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
    else openFailedPurchase(own, result ? undefined : orderNumber);
  } else if (!result) openResultPage(link, own);
  else if ((result.orderNumber ?? orderNumber) !== orderNumber) openResultPage(link);
  else if (result.kind === 'paid') openPaid(orderNumber, own);
  else openNotPaid(orderNumber, own);
}

/** Asks again about a top-up or an e-gift whose payment was not confirmed. Until it is, its page stays as it is. */
export async function checkOwnOrder(orderNumber: string, own: OwnResult): Promise<void> {
  if ((await underOverlay(() => askIfPaid(orderNumber))) === 'paid') openPaid(orderNumber, own);
}
