import { underOverlay } from '@/flows/under-overlay';
import type { OwnResult } from '../dispatch/pending-payment';
import { isOrderPaid, notifyBackend } from './ask-backend';
import { openNotPaid, openPaid, openResultPage } from './open-result';
import { readNotifiedAddress } from './result-address';

/**
 * A provider's return while a top-up or an e-gift is being paid. Their pages only tell a result, so the backend is asked
 * here. A link about another order, or one that cannot be checked now, is left to the checkout's result page.
 */
export async function showOwnResult(link: { pspCode: string; linkData: string }, own: OwnResult): Promise<void> {
  const { orderNumber } = own;
  const result = await underOverlay(async () => {
    const notified = readNotifiedAddress(await notifyBackend(link).catch(() => undefined));
    return notified ?? ((await isOrderPaid(orderNumber)) ? ({ kind: 'paid', orderNumber } as const) : undefined);
  });
  if (!result || (result.orderNumber ?? orderNumber) !== orderNumber) openResultPage(link);
  else if (result.kind === 'paid') openPaid(orderNumber, own);
  else openNotPaid(orderNumber, own);
}
