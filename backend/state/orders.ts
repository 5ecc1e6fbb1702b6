import { deliveryOptions, kindOfStore } from '../shop/delivery';
import type { Market } from '../shop/markets';
import { findVariant, products } from '../shop/products';
import { storesOf } from '../shop/stores';
import type { Plan } from '../shop/subscription-plans';
import { readTable } from '../shop/table';
import { type Cart, createCart, type Purchase } from './carts';
import type { Member } from './members';
import type { Payment } from './payments';

/** A return request: the numbers of its lines, of each of which it returns one unit, and the reasons. */
export interface OrderReturn {
  status: string;
  lines: number[];
  reason: string;
  comment: string;
  at?: Date;
}

export interface Order {
  /** What was ordered, with its delivery. */
  cart: Cart;
  status: string;
  properStatus: string;
  consignment?: string;
  /** Its progress: 0 placed, 1 paid, 2 packed, 3 shipped, 4 arrived, 5 done. */
  steps: number;
  placed: Date;
  /** When the warehouse completed these steps. */
  reachedAt?: Record<number, Date>;
  cancelReason?: string;
  cancelledAt?: Date;
  /** The oldest first. */
  returns?: OrderReturn[];
  enquiries?: {
    code: string;
    creationTime: string;
    subject: string;
    message: string;
    productCodes: string[];
    photos: number;
  }[];
  /** Of a subscription's master: the code of its newest order. */
  latestChild?: string;
  /** Undefined for initial orders. */
  payment?: Payment;
}

// The statuses of the order, of its display and of its shipment; delivery; steps done; days ago; special features.
const history = readTable(`
PENDING_KIOSK_PAYMENT|PENDING_KIOSK_PAYMENT||HomeDelivery|0|0|
CREATED|ORDER_PLACED||HomeDelivery|0|0|
FRAUD_CHECKED|PAID|WAITING|HomeDelivery|1|1|
ORDER_EXTRACTED|PACKING|PICKPACK|HomeDelivery|2|2|
ORDER_EXTRACTED|SHIPPING|SHIPPED|HomeDelivery|3|3|
ORDER_EXTRACTED|READY_TO_COLLECT|READY_FOR_PICKUP|PickupDelivery|4|4|
ORDER_EXTRACTED|DELIVERY_FAILURE|DELIVERY_FAILURE|HomeDelivery|3|6|
CHECKED_INVALID|CHECKED_INVALID||HomeDelivery|0|8|
CANCEL_REQUESTED|CANCELLING||HomeDelivery|1|9|cancel=CHANGED_MIND
COMPLETED|DELIVERED|DELIVERY_CONFIRM|HomeDelivery|5|12|
COMPLETED|COLLECTED|PICKUP_COMPLETE|PickupDelivery|5|19|
IN_RETURN_PROGRESS|COMPLETED|DELIVERY_CONFIRM|HomeDelivery|5|24|return=RECEIVED
COMPLETED|COMPLETED|DELIVERY_CONFIRM|HomeDelivery|5|33|return=PAYMENT_REVERSED
CANCELLED|CANCELLED||HomeDelivery|1|41|cancel=WRONG_ITEM
COMPLETED|COMPLETED|DELIVERY_CONFIRM|HomeDelivery|5|58|
COMPLETED|COLLECTED|PICKUP_COMPLETE|PickupDelivery|5|77|
COMPLETED|COMPLETED|DELIVERY_CONFIRM|HomeDelivery|5|104|
`);

// The rarer kinds, which the member with the long history has in addition.
const rarities = readTable(`
ORDER_EXTRACTED|SHIPPING|SHIPPED|HomeDelivery|3|2|with=402460,404600,400520 more=11 zone=sf
FRAUD_CHECKED|PAID|WAITING|HomeDelivery|1|2|only=403200 plan=short usage=SUBSCRIPTION_MASTER
ORDER_EXTRACTED|SHIPPING|SHIPPED|HomeDelivery|3|2|only=403200 plan=short usage=SUBSCRIPTION
COMPLETED|DELIVERED|DELIVERY_CONFIRM|HomeDelivery|5|3|with=920001,900001
WAIT_FRAUD_MANUAL_CHECK|PROCESSING||HomeDelivery|0|3|with=403600,404620 pictures=2
COMPLETED|DELIVERED|DELIVERY_CONFIRM|HomeExpressDelivery|5|4|only=403600 prescription=EP-20418
ORDER_EXTRACTED|READY_TO_COLLECT|READY_FOR_PICKUP|PickupExpressDelivery|4|4|
ORDER_EXTRACTED|NO_SHOW|NO_SHOW|CVSPickup|4|5|
COMPLETED|DELIVERED|DELIVERY_CONFIRM|CrossBorderHomeDelivery|5|5|group=SC
COMPLETED|DELIVERED|DELIVERY_CONFIRM|HomeDelivery|5|6|return=DRAFT
COMPLETED|DELIVERED|DELIVERY_CONFIRM|HomeDelivery|5|7|return=REJECTED
COMPLETED|COMPLETED|DELIVERY_CONFIRM|HomeDelivery|5|8|return=PAYMENT_REVERSAL_FAILED
FRAUD_CHECKED|PAID|WAITING||1|8|only=401400 usage=REDEMPTION
FRAUD_CHECKED|PAID|WAITING||1|9|more=0 purchase=recharge
FRAUD_CHECKED|PAID|WAITING||1|9|more=0 purchase=eGiftCard
`);

const LONG_HISTORY = 500;
const day = 86_400_000;

function rowsOf({ hasLongHistory, hasNoHistory }: Member, { id }: Market): string[][] {
  if (hasNoHistory) return [];
  if (!hasLongHistory) return history;
  // Only Taiwan sells money on cards, and only Taiwan and Hong Kong sell subscriptions.
  const missing = id === 'tvytw' ? [] : id === 'tvyhk' ? ['purchase='] : ['purchase=', 'plan='];
  const rare = rarities.filter(([, , , , , , notes]) => !missing.some((note) => notes?.includes(note)));
  const rows = [...rare, ...history.map((row) => row.with(5, String(Number(row[5]) + 6)))].sort(
    (a, b) => Number(a[5]) - Number(b[5]),
  );
  const finished = history.slice(-3);
  while (rows.length < LONG_HISTORY) {
    rows.push(finished[rows.length % finished.length]?.with(5, String(rows.length * 3 + 40)) ?? []);
  }
  return rows;
}

type Special = Partial<Record<string, string>>;

/** One to three products, different ones in each market, unless the row says otherwise. */
function fillCart(cart: Cart, seed: number, special: Special): void {
  const count = special.only ? 0 : Number(special.more ?? (seed % 3) + 1);
  for (let at = 0; at < count; at += 1) {
    const product = products
      .slice((seed * 7 + at * 13) % products.length)
      .find(({ traits }) => !traits.preOrder && traits.subscription !== 'only');
    // Nobody buys two hair dryers.
    const most = product && product.variants[0].price > 400 ? 1 : 2;
    if (product) cart.lines.push({ variant: product.variants[0], quantity: 1 + ((seed + at) % most) });
  }
  for (const code of (special.only ?? special.with)?.split(',') ?? []) {
    const variant = findVariant(code);
    const plan = special.plan as Plan | undefined;
    // Vouchers are sold in Hong Kong only.
    const isSold = cart.market === 'tvyhk' || !variant?.product.traits.isVirtual;
    if (variant && isSold && !cart.lines.some((line) => line.variant === variant))
      cart.lines.push({ variant, quantity: 1, plan });
  }
}

/** A method that the market lacks becomes its plain pickup or home delivery. */
function setDelivery(cart: Cart, market: Market, mode: string, zone: string | undefined): void {
  const named = (name: string) => deliveryOptions(market).filter(({ code }) => code.split('-')[0] === name);
  const options = [...named(mode), ...named(mode.includes('Pickup') ? 'PickupDelivery' : 'HomeDelivery')];
  const option = options.find((one) => one.zone === zone) ?? options[0];
  const kind = option && kindOfStore(option);
  Object.assign(cart, {
    deliveryMode: option?.code,
    zone: option?.zone,
    store: kind && storesOf(market.id, kind)[0]?.code,
  });
}

/** A member's initial orders, newest first. */
export function createOrders(member: Member, market: Market, now: Date): Order[] {
  const orders = rowsOf(member, market).map((row, at): Order => {
    const [status = '', properStatus = '', consignment, mode = '', steps, days, notes = ''] = row;
    const special: Special = Object.fromEntries(notes.split(' ').map((note) => note.split('=')));
    const cart = createCart(member.uid, market.id, special.usage as Cart['usage'] | undefined);
    fillCart(cart, at + market.country.charCodeAt(0) + market.country.charCodeAt(1), special);
    if (special.group === 'SC' && market.id === 'tvyph') cart.discountGroup = special.group;
    if (mode) setDelivery(cart, market, mode, special.zone);
    if (special.purchase) cart.notes.purchase = { kind: special.purchase as Purchase['kind'], amount: 1000 };
    cart.notes.ePrescriptionCode = special.prescription;
    cart.notes.prescriptions = Array.from({ length: Number(special.pictures ?? 0) }, (_, code) => ({ code }));
    return {
      cart,
      status,
      properStatus,
      consignment: consignment || undefined,
      steps: Number(steps),
      // The newest some minutes ago: none may pass for one that the shopper places now.
      placed: new Date(now.getTime() - Number(days) * day - (at + 0.2) * 1_700_000),
      cancelReason: special.cancel,
      returns: special.return ? [{ status: special.return, lines: [0], reason: 'WRONG_ITEM', comment: '' }] : undefined,
    };
  });
  for (const [at, order] of orders.entries()) {
    if (order.cart.usage === 'SUBSCRIPTION_MASTER') order.latestChild = orders[at + 1]?.cart.code;
  }
  return orders;
}
