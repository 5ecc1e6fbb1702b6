import { underOverlay } from '@/flows/under-overlay';
import type { OwnResult } from '../dispatch/pending-payment';
import { isOrderPaid, notifyBackend } from './ask-backend';
import { openNotPaid, openPaid, openResultPage } from './open-result';
import { readNotifiedAddress } from './result-address';
import { openFailedPurchase, openRegistered } from './result-rules';

/**
 * A provider's return while a top-up, an e-gift or a member card is being paid. Their pages only tell a result, so the
 * backend is asked here. A link about another order, or one that cannot be checked now, is left to the checkout's
 * result page. A member card never is: its retry page asks the backend before anything is paid again.
 */
export async function showOwnResult(link: { pspCode: string; linkData: string }, own: OwnResult): Promise<void> {
  const { orderNumber } = own;
  const result = await underOverlay(async () => {
    const notified = readNotifiedAddress(await notifyBackend(link).catch(() => undefined));
    return notified ?? ((await isOrderPaid(orderNumber)) ? ({ kind: 'paid', orderNumber } as const) : undefined);
  });
  if (own.isPurchaseRegister) {
    if (result?.kind === 'paid') openRegistered(result.orderNumber, own);
    else openFailedPurchase(own);
  } else if (!result || (result.orderNumber ?? orderNumber) !== orderNumber) openResultPage(link);
  else if (result.kind === 'paid') openPaid(orderNumber, own);
  else openNotPaid(orderNumber, own);
}
