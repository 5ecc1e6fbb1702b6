import type { Market } from '../shop/markets';
import { products } from '../shop/products';
import { readTable } from '../shop/table';
import { type Cart, createCart } from './carts';
import type { Payment } from './payments';

export interface Order {
  /** What was ordered, with its delivery. */
  cart: Cart;
  status: string;
  properStatus: string;
  consignment?: string;
  /** How far it came: 0 placed, 1 paid, 2 packed, 3 shipped, 4 there, 5 done. */
  steps: number;
  placed: Date;
  cancelReason?: string;
  returnStatus?: string;
  /** Orders of the time before the stand-in started have none. */
  payment?: Payment;
}

// The statuses of the order, of its display and of its shipment; delivery; steps done; days ago; what is special.
const history = readTable(`
PENDING_KIOSK_PAYMENT|PENDING_KIOSK_PAYMENT||HomeDelivery|0|0|
CREATED|ORDER_PLACED||HomeDelivery|0|0|
FRAUD_CHECKED|PAID|WAITING|HomeDelivery|1|1|
ORDER_EXTRACTED|PACKING|PICKPACK|HomeDelivery|2|2|
ORDER_SPLIT|SHIPPING|SHIPPED|HomeDelivery|3|3|
ORDER_SPLIT|READY_TO_COLLECT|READY_FOR_PICKUP|PickupDelivery|4|4|
ORDER_SPLIT|DELIVERY_FAILURE|DELIVERY_FAILURE|HomeDelivery|3|6|
CHECKED_INVALID|CHECKED_INVALID||HomeDelivery|0|8|
CANCEL_REQUESTED|CANCELLING||HomeDelivery|1|9|cancel=CHANGE_OF_MIND
COMPLETED|DELIVERED|DELIVERY_CONFIRM|HomeDelivery|5|12|
COMPLETED|COLLECTED|PICKUP_COMPLETE|PickupDelivery|5|19|
IN_RETURN_PROGRESS|COMPLETED|DELIVERY_CONFIRM|HomeDelivery|5|24|return=RECEIVED
COMPLETED|COMPLETED|DELIVERY_CONFIRM|HomeDelivery|5|33|return=PAYMENT_REVERSED
CANCELLED|CANCELLED||HomeDelivery|1|41|cancel=WRONG_ITEM
COMPLETED|COMPLETED|DELIVERY_CONFIRM|HomeDelivery|5|58|
COMPLETED|COLLECTED|PICKUP_COMPLETE|PickupDelivery|5|77|
COMPLETED|COMPLETED|DELIVERY_CONFIRM|HomeDelivery|5|104|
`);

const day = 86_400_000;

/** Each order holds one to three products, other ones in each market. */
function fillCart(cart: Cart, seed: number): void {
  for (let at = 0; at <= seed % 3; at += 1) {
    const product = products[(seed * 7 + at * 13) % products.length];
    if (product) cart.lines.push({ variant: product.variants[0], quantity: 1 + ((seed + at) % 2) });
  }
}

/** What a member ordered before the stand-in started. */
export function createOrders(owner: string, market: Market, now: Date): Order[] {
  return history.map(([status = '', properStatus = '', consignment, mode = '', steps, days, special = ''], at) => {
    const cart = createCart(owner, market.id);
    fillCart(cart, at + market.country.charCodeAt(0) + market.country.charCodeAt(1));
    cart.deliveryMode = market.id === 'tvyhk' ? `${mode}-${market.id}` : mode;
    const [kind, value] = special.split('=');
    return {
      cart,
      status,
      properStatus,
      consignment: consignment || undefined,
      steps: Number(steps),
      placed: new Date(now.getTime() - Number(days) * day - at * 1_700_000),
      cancelReason: kind === 'cancel' ? value : undefined,
      returnStatus: kind === 'return' ? value : undefined,
    };
  });
}
