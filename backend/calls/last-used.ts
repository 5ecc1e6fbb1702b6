import { paymentAccountOf } from '../bag/payment';
import { chosenDelivery } from '../bag/totals';
import type { Call, Calls } from '../call';
import { findStore } from '../shop/stores';
import { knownAddress, memberAddresses } from './addresses';
import { placedOrdersOf } from './payment/settle';
import { storeRecord } from './stores';

/** The carts that the member has paid since the stand-in started, newest first. */
const paidCarts = (call: Call) =>
  placedOrdersOf(call).flatMap(({ cart, payment }) => (payment.state === 'paid' ? cart : []));

function lastHomeAddress(call: Call) {
  const book = memberAddresses(call);
  return book.find(({ id }) => id === paymentAccountOf(call).lastAddress) ?? book[0] ?? {};
}

/** Who collected the last order of this kind. */
function lastContact(call: Call, type: string) {
  const cart = paidCarts(call).find((one) => chosenDelivery(one, call.market)?.type === type);
  return knownAddress(call, cart?.deliveryAddress);
}

/** The initial data of the checkout. No address is `{}`, and no store the empty text. */
export const lastUsedCalls = {
  getLastusedAddress(call) {
    const type = call.query.deliveryMode ?? '';
    return (type.includes('PICKUP') && lastContact(call, type)) || lastHomeAddress(call);
  },
  getLastusedBillingAddress(call) {
    const billed = paidCarts(call).find(({ billingAddress }) => billingAddress);
    return knownAddress(call, billed?.billingAddress) ?? lastHomeAddress(call);
  },
  getLastusedStore(call) {
    const cart = paidCarts(call).find((one) => chosenDelivery(one, call.market)?.type === 'PICKUP_IN_STORE');
    const store = findStore(call.market.id, cart?.store);
    return store ? storeRecord(call, store) : Response.json('');
  },
} satisfies Calls;
