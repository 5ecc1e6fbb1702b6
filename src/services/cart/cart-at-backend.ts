import { ApiEndpoints } from '@/network/api-endpoints';
import type { CartWsDTO } from '@/records/cart';
import { type CallRequest, send } from '../engine/define-calls';
import { cartLists } from '../engine/record-lists';
import type { Run } from '../engine/run';
import type { Steps } from '../engine/steps';

/** The cart as it is now, for a service's own decisions: the store keeps its copy. By default the current one. */
export function* cartAtBackend(run: Run, cartId?: string): Steps<CartWsDTO> {
  const request: CallRequest<unknown, CartWsDTO> = {
    record: ApiEndpoints.getACartApi,
    path: { cartId },
    query: { fields: 'FULL' },
    lists: cartLists,
    // An empty answer does not tell that something is off the cart.
    check: ({ data }) => Boolean(data?.code || data?.guid),
  };
  return (yield* send(run, request)).data;
}

/** Whether the current cart has no such code, coupon or voucher. */
export function* isCodeOff(run: Run, code = ''): Steps<boolean> {
  const cart = yield* cartAtBackend(run);
  // Each market fills one of these lists.
  return [cart.appliedVoucherDetails, cart.appliedVouchers, cart.appliedOvraVouhcers]
    .flatMap((list) => list ?? [])
    .every(({ voucherCode }) => voucherCode?.toUpperCase() !== code.toUpperCase());
}
