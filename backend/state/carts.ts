import type { CartWsDTO } from '@/records/cart';
import type { Market } from '../shop/markets';
import type { Variant } from '../shop/products';

export interface Line {
  variant: Variant;
  quantity: number;
  subscriptionOffer?: object;
}

export interface Cart {
  code: string;
  guid: string;
  /** A member's uid, or "anonymous". */
  owner: string;
  market: Market['id'];
  usage: NonNullable<CartWsDTO['cartUsage']>;
  lines: Line[];
  coupons: string[];
  deliveryMode?: string;
  zone?: string;
  store?: string;
  deliveryAddress?: string;
  billingAddress?: string;
  paymentMode?: string;
  subPaymentGateway?: string;
  savedCard?: string;
  /** What the app put on the cart beside all that: invoice options, orderer, time slot and so on. */
  notes: Record<string, unknown>;
}

let serial = 0;

export function createCart(owner: string, market: Market['id'], usage: Cart['usage'] = 'STANDARD'): Cart {
  serial += 1;
  const code = String(10_000_000 + serial);
  return {
    code,
    guid: `guest-${code}-${Math.random().toString(36).slice(2, 10)}`,
    owner,
    market,
    usage,
    lines: [],
    coupons: [],
    notes: {},
  };
}

/** Puts units into a cart, as far as stock and the limit for one order allow; answers how many the line has now. */
export function addUnits(cart: Cart, variant: Variant, units: number, limit: number): number {
  const line = cart.lines.find((one) => one.variant === variant);
  const quantity = Math.min((line?.quantity ?? 0) + units, limit);
  setUnits(cart, variant, quantity);
  return quantity;
}

export function setUnits(cart: Cart, variant: Variant, quantity: number): void {
  const line = cart.lines.find((one) => one.variant === variant);
  if (quantity <= 0) cart.lines = cart.lines.filter((one) => one !== line);
  else if (line) line.quantity = quantity;
  else cart.lines.push({ variant, quantity });
}
