import type { OrderEntryWsDTO } from '@/records/cart';
import type { OrderRecord } from '@/records/order';

// What a line, a bag or an order really is, and what may be done with it. Every control asks here. Whether the backend
// permits it at the moment (stock, `returnable`, `cancellable`) is asked in addition.

type Line = OrderEntryWsDTO | null | undefined;
/** A bag is an order that has not been placed yet: both are the same record. */
type Order = OrderRecord | null | undefined;

const lineActs = {
  ordinary: ['changeQuantity', 'remove', 'saveForLater', 'orderAgain', 'return'],
  preOrder: ['changeQuantity', 'remove', 'saveForLater', 'orderAgain', 'return'],
  /** Medicine that needs a prescription. */
  prescription: ['changeQuantity', 'remove', 'saveForLater', 'orderAgain', 'return'],
  /** Sent by e-mail. */
  voucher: ['changeQuantity', 'remove', 'saveForLater', 'orderAgain'],
  /** Its plan is chosen on the product page, and would be lost anywhere else. */
  subscription: ['remove', 'return'],
  memberCard: ['remove'],
  freeSample: ['remove'],
  /** Comes with other products, and goes with them. */
  gift: [],
  /** Had for points. */
  reward: [],
} as const satisfies Record<string, readonly LineAct[]>;

export type LineAct = 'changeQuantity' | 'remove' | 'saveForLater' | 'orderAgain' | 'return';
export type LineKind = keyof typeof lineActs;

const orderActs = {
  ordinary: ['edit', 'ship', 'orderAgain', 'return', 'cancel'],
  /** Begun by a subscription; its deliveries are orders of their own. */
  subscription: ['edit', 'ship', 'cancel'],
  subscriptionDelivery: ['ship', 'return', 'cancel'],
  /** Filled by a doctor: its lines and its delivery stay as they are. */
  prescription: ['ship', 'orderAgain', 'return', 'cancel'],
  /** E-mailed vouchers only. */
  voucher: ['edit', 'orderAgain', 'cancel'],
  reward: [],
  /** Money for the member's prepaid card. */
  topUp: [],
  giftCard: [],
  memberCard: [],
} as const satisfies Record<string, readonly OrderAct[]>;

/** `edit`: lines are added, changed and removed while it is a bag. `ship`: it arrives as a parcel, in steps. */
export type OrderAct = 'edit' | 'ship' | 'orderAgain' | 'return' | 'cancel';
export type OrderKind = keyof typeof orderActs;

const kindOfPurchase = { RECHARGE: 'topUp', E_GIFT_CARD: 'giftCard', MEMBER_CARD: 'memberCard' } as const;
const kindOfUsage: Partial<Record<string, OrderKind>> = {
  SUBSCRIPTION_MASTER: 'subscription',
  SUBSCRIPTION: 'subscriptionDelivery',
  REDEMPTION: 'reward',
};

const isTrue = (value: boolean | string | undefined) => value === true || value === 'true';
const isFilled = (record: object | null | undefined) => Object.keys(record ?? {}).length > 0;

/** An order says so itself, a bag only by its lines. */
function holdsVouchersOnly({ virtualProductCartType: type, entries = [] }: OrderRecord): boolean {
  if (type) return type === 'VIRTUAL_PRODUCT_ONLY';
  return entries.length > 0 && entries.every(({ product }) => isTrue(product?.ovraIsVirtualProduct));
}

export function orderKind(order: Order): OrderKind {
  if (!order) return 'ordinary';
  if (order.purchaseType) return kindOfPurchase[order.purchaseType] ?? 'ordinary';
  if (order.eprescriptionCode) return 'prescription';
  return kindOfUsage[order.cartUsage ?? ''] ?? (holdsVouchersOnly(order) ? 'voucher' : 'ordinary');
}

/** The kind of a line. Rewards, and the lines of older subscriptions, are only known by their order. */
export function lineKind(line: Line, order?: Order): LineKind {
  const { product } = line ?? {};
  const whole = orderKind(order);
  if (whole === 'reward') return 'reward';
  if (line?.freeSample) return 'freeSample';
  if (line?.isGwp || product?.isFreeGift) return 'gift';
  if (product?.ovraIsForMembershipApplication || product?.isLoyaltyCardProduct) return 'memberCard';
  if (isFilled(line?.selectedSubscriptionOffer) || whole === 'subscriptionDelivery') return 'subscription';
  if (isTrue(product?.ovraIsVirtualProduct)) return 'voucher';
  if (product?.ovraPrescription || product?.prescription) return 'prescription';
  return line?.preOrder || product?.preOrder ? 'preOrder' : 'ordinary';
}

/** Vouchers are e-mailed: a bag or an order of nothing else needs no destination. */
export const isEmailed = (order: Order): boolean => orderKind(order) === 'voucher';

export const orderAllows = (order: Order, act: OrderAct): boolean =>
  (orderActs[orderKind(order)] as readonly OrderAct[]).includes(act);

/** The lines of a bag change only where the bag itself may, and those of an order go back only where the order may. */
export function lineAllows(line: Line, act: LineAct, order?: Order): boolean {
  const isAllowed = (lineActs[lineKind(line, order)] as readonly LineAct[]).includes(act);
  return isAllowed && orderAllows(order, act === 'orderAgain' || act === 'return' ? act : 'edit');
}
