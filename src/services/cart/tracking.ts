import { call } from 'redux-saga/effects';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ApiEndpoints } from '@/network/api-endpoints';
import { deviceId } from '@/platform/device-id';
import type { OrderEntryWsDTO } from '@/records/cart';
import type { Visitor } from '@/store/cart/actions';
import { CartActions } from '@/store/cart/actions';
import { type CallRow, defineCalls, send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import { dispatch, type Steps } from '../engine/steps';

type EntryValue = (entry: OrderEntryWsDTO) => string | number | undefined;

/** One value for each line of the bag. */
const lines = ({ payload }: Run<{ payload: { items: OrderEntryWsDTO[] } }>, value: EntryValue) =>
  payload.items.map(value).join('|');
const baseProduct: EntryValue = ({ product }) => product?.baseProduct?.replace('BP_', '');

const isReport = { ignore: 'It is a report.' };

/** Reports an event to the advertising partner. Nothing waits for it, and a failed one is not repeated. */
function partnerEvent<Event extends Visitor & { items?: OrderEntryWsDTO[] }>(
  eventType: string,
  fields: (run: Run<{ payload: Event }>) => object,
): CallRow<{ payload: Event }> {
  return {
    // A line without a product cannot be reported.
    when: ({ payload }) => !payload.items?.some((entry) => !entry.product?.baseProduct),
    *steps(run): Steps<Reply> {
      const data = {
        'criteo-partner-id': BuConfigFlags.getCriteoPartnerId(),
        'retailer-visitor-id': yield call(deviceId),
        'customer-id': run.payload.memberNumber,
        'page-id': run.payload.pageId,
        'event-type': eventType,
        ...fields(run),
      };
      return yield* send(run, { record: ApiEndpoints.CriteoContentApi, data });
    },
    afterLoss: isReport,
  };
}

export const cartTrackingCalls = defineCalls(CartActions, {
  setViewBasket: partnerEvent('viewBasket', (run) => ({ item: lines(run, baseProduct) })),
  setAddToCartToCriteo: partnerEvent('addToCart', ({ payload: { item, quantity } }) => ({ item, quantity })),
  setTrackTransaction: partnerEvent('trackTransaction', (run) => ({
    'transaction-id': run.payload.transactionId,
    item: lines(run, baseProduct),
    price: lines(run, ({ basePrice }) => basePrice?.value),
    quantity: lines(run, ({ quantity }) => quantity),
  })),
  postOmniCheckout: {
    record: ApiEndpoints.postOmniChat,
    data: ({ payload }) => payload,
    afterLoss: isReport,
    success: [dispatch(CartActions.postOmniCheckoutSuccess, 'copy')],
    failure: [dispatch(CartActions.postOmniCheckoutFailure, 'wrappedError')],
  },
  postOmniPurchase: {
    record: ApiEndpoints.postOmniChat,
    data: ({ payload }) => payload,
    afterLoss: isReport,
    success: [dispatch(CartActions.postOmniPurchaseSuccess, 'copy')],
    failure: [dispatch(CartActions.postOmniPurchaseFailure, 'wrappedError')],
  },
});
