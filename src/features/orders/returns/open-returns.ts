import { loadOrder } from '@/flows/load-order';
import { type Loss, lossOf, wasAccepted } from '@/flows/lost-form';
import type { OrderRecord } from '@/records/order';
import { hasNewReturn } from './requests';

/** A return request whose answer was lost. */
interface OpenReturn {
  /** As the page showed it at the press. */
  order: OrderRecord;
  /** What the member has chosen and written. */
  answers: string;
  /** The backend would refuse another check of the request, in case it has arrived. */
  send: () => Promise<unknown>;
  loss: Loss;
}

/** By the code of the order. They outlive the page: the order below it may still be shown without the return. */
const open = new Map<string, OpenReturn>();

/** The order's open return, until the member has seen it on the order: the next one is for another unit. */
function openReturnOf(order: OrderRecord): OpenReturn | undefined {
  const code = order.code ?? '';
  const earlier = open.get(code);
  if (earlier && hasNewReturn(earlier.order, order)) open.delete(code);
  return open.get(code);
}

export const OpenReturns = {
  /** Sends a request that was checked, and remembers it if its answer is lost. */
  async send(order: OrderRecord, answers: string, send: () => Promise<unknown>): Promise<void> {
    const code = order.code ?? '';
    try {
      await send();
      open.delete(code);
    } catch (failure) {
      const loss = lossOf(failure);
      if (loss) open.set(code, { order: open.get(code)?.order ?? order, answers, send, loss });
      else open.delete(code);
      throw failure;
    }
  },

  /** The function that sends the very same request again. */
  repetition: (order: OrderRecord, answers: string): OpenReturn['send'] | undefined => {
    const earlier = openReturnOf(order);
    return earlier?.answers === answers ? earlier.send : undefined;
  },

  /** Whether the backend has the earlier request. One with other answers would return another unit. */
  async wasSent(order: OrderRecord): Promise<boolean> {
    const earlier = openReturnOf(order);
    if (!earlier) return false;
    const isSent = await wasAccepted(earlier.loss, async () =>
      hasNewReturn(earlier.order, await loadOrder(order.code)),
    );
    open.delete(order.code ?? '');
    return isSent;
  },
};
